namespace Cardwise.Host;

/// <summary>Folders that only their owner opens: what identifies a player lies in them.</summary>
public static class OwnersFolder
{
    private const UnixFileMode Owners = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Makes the folder, or closes an existing one to the other users of the machine.</summary>
    public static void Make(string folder)
    {
        if (OperatingSystem.IsWindows())
        {
            // There the folders of a user are his alone anyway.
            Directory.CreateDirectory(folder);
            return;
        }

        Directory.CreateDirectory(folder, Owners);
        var mode = File.GetUnixFileMode(folder);
        // One in which everybody may leave files, such as that for temporary ones, is not the game's to close.
        if ((mode & ~Owners) == 0 || mode.HasFlag(UnixFileMode.StickyBit)) return;
        try
        {
            File.SetUnixFileMode(folder, mode & Owners);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            HostLog.Warning($"Other users of this machine can open {folder}: {problem.Message}");
        }
    }
}
