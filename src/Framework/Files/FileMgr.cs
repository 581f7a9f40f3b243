namespace ZendaFramework;

/// <summary>Reads files by their path below the search folders or the package; what was fetched goes before what was packed.</summary>
public sealed class FileMgr : TSingleton<FileMgr>
{
    private readonly List<string> searchFolders = [];

    public override void OnSingletonInit() => AddSearchPath(PathHelper.persistentDataPath4Res);

    public void AddSearchPath(string dir) => searchFolders.Add(dir);

    /// <summary>The file's full path in the first search folder that holds it, else in the package; null when there is none.</summary>
    public string? FindFilePath(string file) => searchFolders.Append(PathHelper.streamingAssetsPath)
        .Select(folder => Path.Combine(folder, file))
        .FirstOrDefault(File.Exists);

    public bool FileExists(string fileRelativePath) => FindFilePath(fileRelativePath) != null;

    /// <summary>The file's bytes; null and a line in the log when there is none.</summary>
    public byte[]? ReadSync(string fileRelativePath)
    {
        if (FindFilePath(fileRelativePath) is { } path) return File.ReadAllBytes(path);
        Log.e("Can't Find File " + fileRelativePath);
        return null;
    }

    /// <summary>A stream that the caller closes; null when there is no such file.</summary>
    public Stream? OpenReadStream(string absFilePath) => File.Exists(absFilePath) ? File.OpenRead(absFilePath) : null;

    /// <summary>Every file of the package whose path ends with that text.</summary>
    public List<string> GetFileInInner(string fileName) =>
    [
        .. Directory.EnumerateFiles(PathHelper.streamingAssetsPath, "*", SearchOption.AllDirectories)
            .Select(PathHelper.PathFixSplash)
            .Where(path => path.EndsWith(fileName, StringComparison.Ordinal)),
    ];
}
