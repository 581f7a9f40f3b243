using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A developer menu that packs the save into an archive, puts one in its place, or wipes it. The last two end the program.</summary>
public sealed partial class DataTest : ABTestBase
{
    public static string PersistentFolderPath => PrivateFolder.Path;

    public static string PersistentCachePath => SaveDataMgr.Folder;

    /// <summary>Where an archive is unpacked.</summary>
    public static string TmpCacheFolderPath => PrivateFolder.Combine("temp/cache");

    /// <summary>Where exports are written and imports are looked for.</summary>
    public static string TmpZipFolderPath => PrivateFolder.Combine("temp/zip");

    protected override IReadOnlyList<Delegate> Entries => [导入, 导出, 清除数据];

    /// <summary>For the answer of a file picker.</summary>
    public void OnFileImported(string filePath) => PickFile(filePath);

    /// <summary>Imports the first earlier export, or without one the given archive.</summary>
    public void PickFile(string targetFilePath)
    {
        var exports = Directory.Exists(TmpZipFolderPath) ? Directory.GetFiles(TmpZipFolderPath) : [];
        var archive = abText.Value = exports.Order(StringComparer.Ordinal).FirstOrDefault(targetFilePath);
        var isImported = Try(() =>
        {
            TryCreateDir(TmpCacheFolderPath, isClear: true);
            ZipExtractToDirectory(archive, TmpCacheFolderPath);
            // Any other file could take the name of a folder that saving needs.
            foreach (var file in Directory.GetFiles(TmpCacheFolderPath).Where(file => SaveDataMgr.FindRecordName(Path.GetFileName(file)) == null))
                File.Delete(file);
            if (!Directory.GetFiles(TmpCacheFolderPath).Any(IsRecord)) throw new InvalidDataException("The archive holds no save.");
            SwapSaveFor(TmpCacheFolderPath);
        });
        if (isImported) QuitUnsaved();

        static bool IsRecord(string path) => SaveDataMgr.S.ReadRecord(Path.GetFileName(path), File.ReadAllBytes(path)) != null;
    }

    /// <summary>There is no file picker to open; an import begins with <see cref="OnFileImported"/>.</summary>
    [ABTestBtn]
    private static void 导入()
    {
    }

    [ABTestBtn]
    private void 导出()
    {
        var name = inputField.Value;
        if (name == "") return;
        Try(() =>
        {
            // The folder of that name is deleted first.
            if (!IsPlainName(name)) throw new IOException($"'{name}' is no plain file name.");
            if (!SaveDataMgr.S.TrySaveNow()) throw new IOException("The save is not on the disk.");
            var folder = Path.Combine(TmpZipFolderPath, name);
            CopyDirectoryToDirectory(PersistentCachePath, folder, isClear: true);
            ZipCreateFromDirectory(folder, folder + ".zip");
        });
    }

    [ABTestBtn]
    private static void 清除数据()
    {
        Preferences.Clear();
        Preferences.Save();
        SaveDataMgr.S.DeleteAll();
        Try(() => Delete(Path.Combine(PersistentFolderPath, "Res")));
        QuitUnsaved();
    }

    private static bool IsPlainName(string name) =>
        name.Trim('.', ' ').Length > 0 && name.IndexOfAny([.. Path.GetInvalidFileNameChars(), '/', '\\', ':']) < 0;

    /// <summary>The old save goes as a whole, with its spare copies, and only when the new one lies complete beside it.</summary>
    private static void SwapSaveFor(string folder)
    {
        var (next, former) = (PersistentCachePath + ".next", PersistentCachePath + ".former");
        CopyDirectoryToDirectory(folder, next, isClear: true);
        Delete(former);
        // No write is under way after this, and none begins within the frame.
        SaveDataMgr.S.TrySaveNow();
        Directory.Move(PersistentCachePath, former);
        try
        {
            Directory.Move(next, PersistentCachePath);
        }
        catch
        {
            Directory.Move(former, PersistentCachePath);
            throw;
        }
        Try(() => Delete(former));
    }

    /// <summary>The live records must not be written over what the disk holds now.</summary>
    private static void QuitUnsaved()
    {
        SaveDataMgr.S.Abandon();
        Engine.Current.Quit(runsHooks: false);
    }
}
