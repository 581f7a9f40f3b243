using System.IO.Compression;

namespace ZendaFramework;

/// <summary>Reads files by their path below the search folders or the package; what was fetched goes before what was packed.</summary>
public sealed class FileMgr : TSingleton<FileMgr>
{
    /// <summary>Stands between the path of an archive and the name of one of its entries.</summary>
    private const string IntoZip = "/!/";

    private readonly List<string> searchFolders = [];
    private string packageFolder = "";

    public override void OnSingletonInit()
    {
        AddSearchPath(PathHelper.persistentDataPath4Res);
        InitStreamingAssetPath();
    }

    /// <summary>To be called again when the package has moved.</summary>
    public void InitStreamingAssetPath() => packageFolder = PathHelper.streamingAssetsPath;

    public void AddSearchPath(string dir) => searchFolders.Add(dir);

    /// <summary>The file's full path in the first search folder that holds it, else in the package; null when there is none.</summary>
    public string? FindFilePath(string file) => FindFilePathInExteral(file) is { Length: > 0 } path ? path : FindFilePathInternal(file);

    /// <summary>In the search folders only; empty when there is none.</summary>
    public string FindFilePathInExteral(string file) => searchFolders.Select(folder => Path.Combine(folder, file)).FirstOrDefault(File.Exists, "");

    /// <summary>In the package only; null when there is none.</summary>
    public string? FindFilePathInternal(string file) => FindResInAppInternal(file) ? packageFolder + file : null;

    public bool FindResInAppInternal(string fileRelativePath) => File.Exists(packageFolder + fileRelativePath);

    public bool FileExists(string fileRelativePath) => FindFilePath(fileRelativePath) != null;

    /// <summary>The file's bytes; null and a line in the log when there is none.</summary>
    public byte[]? ReadSync(string fileRelativePath) => ReadSyncExtenal(fileRelativePath) ?? ReadSyncInternal(fileRelativePath);

    public byte[]? ReadSyncExtenal(string fileRelativePath) => ReadSyncByAbsoluteFilePath(FindFilePathInExteral(fileRelativePath));

    public byte[]? ReadSyncInternal(string fileRelativePath) => ReadDataInAndriodApk(fileRelativePath);

    /// <summary>In the package only, which is a folder here. The name is older than the desktop version.</summary>
    public byte[]? ReadDataInAndriodApk(string fileRelativePath) =>
        ReadSyncByAbsoluteFilePath(packageFolder + fileRelativePath) ?? Miss<byte[]>(fileRelativePath);

    public byte[]? ReadSyncByAbsoluteFilePath(string absoluteFilePath) => File.Exists(absoluteFilePath) ? ReadFile(new(absoluteFilePath)) : null;

    public byte[] ReadFile(FileInfo fileInfo) => File.ReadAllBytes(fileInfo.FullName);

    /// <summary>A stream that the caller closes; null when there is no such file. The path may lead into an archive.</summary>
    public Stream? OpenReadStream(string absFilePath)
    {
        if (absFilePath.Contains(IntoZip, StringComparison.Ordinal)) return OpenStreamInZip(absFilePath);
        return File.Exists(absFilePath) ? File.OpenRead(absFilePath) : null;
    }

    /// <summary>The content at a path that <see cref="GetFileInZip"/> gave; null and a line in the log when there is none.</summary>
    public Stream? OpenStreamInZip(string absPath)
    {
        if (absPath.Split(IntoZip, 2) is not [var zipPath, var name] || !File.Exists(zipPath)) return Miss<Stream>(absPath);
        using var archive = ZipFile.OpenRead(zipPath);
        using var entry = archive.GetEntry(name)?.Open();
        if (entry == null) return Miss<Stream>(absPath);
        var content = new MemoryStream();
        entry.CopyTo(content);
        content.Position = 0;
        return content;
    }

    /// <summary>Every file of the package whose path ends with that text.</summary>
    public List<string> GetFileInInner(string fileName) =>
    [
        .. Directory.EnumerateFiles(packageFolder, "*", SearchOption.AllDirectories)
            .Select(PathHelper.PathFixSplash)
            .Where(path => path.EndsWith(fileName, StringComparison.Ordinal)),
    ];

    /// <summary>Every file of an archive whose name ends with that text, as a path that <see cref="OpenReadStream"/> takes.</summary>
    public List<string> GetFileInZip(string zipPath, string fileName)
    {
        using var archive = ZipFile.OpenRead(zipPath);
        return
        [
            .. archive.Entries
                .Where(entry => entry.Name.Length > 0 && entry.FullName.EndsWith(fileName, StringComparison.Ordinal))
                .Select(entry => zipPath + IntoZip + entry.FullName),
        ];
    }

    private static T? Miss<T>(string path) where T : class
    {
        Log.e("Can't Find File " + path);
        return null;
    }
}
