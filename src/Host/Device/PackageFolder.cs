namespace Cardwise.Host;

/// <summary>
/// The read-only folder of everything that ships with the game. A published program has it beside itself;
/// a program run from the source tree finds the tree's own <c>content</c> folder above its build output.
/// </summary>
public static class PackageFolder
{
    private static string? path;

    /// <summary>The folder's full path. Tools and tests may point it elsewhere.</summary>
    public static string Path
    {
        get => path ??= Find()
            ?? throw new DirectoryNotFoundException($"No 'content' folder beside or above {AppContext.BaseDirectory}: the program's files are incomplete.");
        set => path = value;
    }

    /// <summary>False when the program was copied or installed without its files.</summary>
    public static bool Exists => (path ?? Find()) is { } folder && Directory.EnumerateFileSystemEntries(folder).Any();

    /// <summary>The full path of a file or folder inside, named with forward slashes.</summary>
    public static string Combine(string relative) => System.IO.Path.Combine(Path, relative);

    private static string? Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var candidate = System.IO.Path.Combine(folder.FullName, "content");
            if (Directory.Exists(candidate)) return candidate;
        }
        return null;
    }
}
