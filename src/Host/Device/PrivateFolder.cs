namespace Cardwise.Host;

/// <summary>
/// Where the game keeps what belongs to this player: the usual place of the operating system, unless the program's options
/// or a test name another one.
/// </summary>
public static class PrivateFolder
{
    private const string Name = "Cardwise";

    private static string? path;
    private static bool exists;

    /// <summary>The folder's full path; it exists when this returns.</summary>
    public static string Path
    {
        get
        {
            if (exists) return path!;
            path ??= FindUsual();
            if (!TryCreate(path)) TryCreate(path = Temporary);
            exists = true;
            return path;
        }
        set => Chosen = System.IO.Path.GetFullPath(value);
    }

    /// <summary>Null until it was set or asked for.</summary>
    internal static string? Chosen
    {
        get => path;
        set
        {
            path = value;
            exists = false;
        }
    }

    private static string Temporary => System.IO.Path.Combine(System.IO.Path.GetTempPath(), Name);

    /// <summary>The full path of a file or folder inside, named with forward slashes.</summary>
    public static string Combine(string relative) => System.IO.Path.Combine(Path, relative);

    private static string FindUsual()
    {
        var usual = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        if (usual.Length > 0) return System.IO.Path.Combine(usual, Name);
        return Temporary;
    }

    private static bool TryCreate(string folder)
    {
        try
        {
            OwnersFolder.Make(folder);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            HostLog.Error($"{folder} cannot be used, so progress is kept with the temporary files: {exception.Message}");
            return false;
        }
    }
}
