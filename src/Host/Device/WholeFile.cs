namespace Cardwise.Host;

/// <summary>
/// Replaces a file by one that was written beside it, so that a crash or a power cut leaves the old or the new one whole. Failures
/// throw.
/// </summary>
public static class WholeFile
{
    /// <summary>No power cut is to be outlived: the files are those of a test or a tool, and the disk would take most of its time.</summary>
    public static bool IsShortLived { get; set; }

    /// <inheritdoc cref="PutInPlace" path="/param"/>
    /// <param name="isSecret">Only its user may read the file, from its first byte on.</param>
    public static void Write(string path, Action<FileStream> write, string? previousCopy = null, bool isSecret = false)
    {
        var unfinished = path + ".tmp";
        using (var file = isSecret ? CreateSecret(unfinished) : File.Create(unfinished)) write(file);
        PutInPlace(unfinished, path, previousCopy);
    }

    /// <param name="previousCopy">Where the old file is kept. Whoever finds no file after a crash looks there.</param>
    public static void PutInPlace(string finished, string path, string? previousCopy = null)
    {
        Flush(finished);
        Move(finished, path, previousCopy);
    }

    /// <summary>
    /// Waits until the disk has the content. A file system may bring a new name there long before it, and after a power cut an empty
    /// file would lie in the old one's place.
    /// </summary>
    public static void Flush(string path)
    {
        if (IsShortLived) return;
        using var file = File.OpenHandle(path, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
        RandomAccess.FlushToDisk(file);
    }

    /// <summary>As <see cref="PutInPlace"/>, for a file that the disk has.</summary>
    public static void Move(string finished, string path, string? previousCopy = null)
    {
        if (previousCopy != null && File.Exists(path)) Move(path, previousCopy);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.Move(finished, path, overwrite: true);
    }

    private static FileStream CreateSecret(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        // Elsewhere the file has the rights of the user's own folder.
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        // One that a crash left behind would keep its rights.
        File.Delete(path);
        return new(path, options);
    }
}
