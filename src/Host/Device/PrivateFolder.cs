namespace Cardwise.Host;

/// <summary>
/// Where the game keeps what belongs to this player. Nobody has one until it is chosen, so that a test or tool which forgets
/// to do so fails instead of reaching the progress of whoever runs it.
/// </summary>
public static class PrivateFolder
{
    private const string Name = "Cardwise";

    private static string? path;
    private static bool exists;

    /// <summary>The folder's full path; it exists when this returns.</summary>
    /// <exception cref="InvalidOperationException">Nobody has chosen one.</exception>
    public static string Path
    {
        get
        {
            if (exists) return path!;
            if (path == null) throw new InvalidOperationException("The player's folder was asked for before one was chosen.");
            if (!TryCreate(path)) TryCreate(path = Temporary);
            exists = true;
            IsTemporary = path == Temporary;
            return path;
        }
        set => Chosen = System.IO.Path.GetFullPath(value);
    }

    /// <summary>What is kept there may be gone tomorrow: no other place could be used.</summary>
    public static bool IsTemporary { get; private set; }

    /// <summary>The operating system's place for the player's own progress. Only the programs that he starts himself choose it.</summary>
    public static string Usual =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } usual
            ? System.IO.Path.Combine(usual, Name)
            : Temporary;

    /// <summary>Null until it was set.</summary>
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
