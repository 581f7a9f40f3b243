namespace ZendaFramework;

public static partial class PathHelper
{
    /// <summary>The path without its last segments. One that has too few is an error.</summary>
    public static string GetParentDir(string dir, int floor = 1) => Helper.BackDir(dir, floor);

    /// <summary>The name without its ending; a dot at its very start begins no ending.</summary>
    public static string FileNameWithoutSuffix(string name) => name.LastIndexOf('.') is > 0 and var dot ? name[..dot] : name;

    public static string PathFixSplash(string path) => path.Replace('\\', '/');

    /// <summary>The last segment without its ending.</summary>
    public static string PathLastFolderName(string fullPath)
    {
        var path = FileNameWithoutSuffix(fullPath);
        return path[(path.LastIndexOf('/') + 1)..];
    }

    /// <summary>The full path of the file's folder, with a slash at its end.</summary>
    public static string GetFolderPath(string filePath) => PathFixSplash(Path.GetDirectoryName(Path.GetFullPath(filePath))!) + "/";

    /// <summary>From the first "Assets/" on.</summary>
    public static string GetAssetsRelatedPath(string path) => path[Math.Max(path.IndexOf("Assets/", StringComparison.Ordinal), 0)..];

    public static string GetResourcesRelatedPath(string path) => After("Resources/", path);

    public static string GetStreamingAssetsRelatedPath(string path) => After("StreamingAssets/", path);

    /// <summary>Every file of exactly that name in the folder and below it.</summary>
    public static List<string> GetFileInFolder(string dirName, string fileName) => [.. Below(dirName, fileName, Directory.EnumerateFiles)];

    /// <summary>Every folder of exactly that name below the folder.</summary>
    public static List<string> GetFolderInFolder(string dirName, string fileName) =>
        [.. Below(dirName, fileName, Directory.EnumerateDirectories)];

    private static IEnumerable<string> Below(string folder, string name, Func<string, string, SearchOption, IEnumerable<string>> enumerate) =>
        enumerate(folder, "*", SearchOption.AllDirectories).Where(path => Path.GetFileName(path) == name).Select(PathFixSplash);

    /// <summary>What follows the first marker; the whole path when it has none.</summary>
    private static string After(string marker, string path) =>
        path.IndexOf(marker, StringComparison.Ordinal) is >= 0 and var start ? path[(start + marker.Length)..] : path;
}
