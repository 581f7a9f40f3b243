using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Folders and archives. Only the files that lie directly in a folder travel.</remarks>
public sealed partial class DataTest
{
    /// <summary>Makes an empty folder in place of one that is there, whatever <paramref name="isClear"/> says.</summary>
    public static void TryCreateDir(string dic, bool isClear) => DataHelper.TryCreateDir(dic);

    public static void CopyDirectoryToDirectory(string sourceDirectoryPath, string destinationDirectory, bool isClear)
    {
        if (!Directory.Exists(sourceDirectoryPath)) return;
        TryCreateDir(destinationDirectory, isClear);
        foreach (var file in Directory.GetFiles(sourceDirectoryPath)) CopyInto(file, destinationDirectory);
    }

    /// <summary>The file becomes the folder's only one. Its new path, or null when it did not arrive.</summary>
    public static string? CopyFileToDirectory(string sourceFullFilePath, string destinationDirectory, bool isClear)
    {
        TryCreateDir(destinationDirectory, isClear);
        return CopyInto(sourceFullFilePath, destinationDirectory);
    }

    public static void ZipExtractToDirectory(string sourceZipFullPath, string destinationDirectory)
    {
        var files = MemoryZip.UnpackWhole(File.ReadAllBytes(sourceZipFullPath));
        Directory.CreateDirectory(destinationDirectory);
        foreach (var (name, content) in files) File.WriteAllBytes(Path.Combine(destinationDirectory, name), content);
    }

    /// <summary>An archive that is there already stays.</summary>
    public static void ZipCreateFromDirectory(string sourceDirectory, string destinationArchiveFileName)
    {
        if (File.Exists(destinationArchiveFileName)) throw new IOException($"{destinationArchiveFileName} exists already.");
        DataHelper.ZipCreateFromDirectory(sourceDirectory, destinationArchiveFileName);
    }

    public static void LogError(string message) => HostLog.Error("==FolderPick==: " + message);

    private static string? CopyInto(string file, string folder)
    {
        var copy = Path.Combine(folder, Path.GetFileName(file));
        File.Copy(file, copy);
        if (File.Exists(copy)) return copy;
        LogError($"文件拷贝失败:{file}=>{copy}");
        return null;
    }

    private static void Delete(string folder)
    {
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    }

    private static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException)
        {
            LogError(exception.Message);
            return false;
        }
    }
}
