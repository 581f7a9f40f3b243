namespace Cardwise.Host;

/// <summary>
/// Keeps a second program out of a folder. The operating system holds the lock, so it ends with the program however that ends;
/// the file that stays behind means nothing.
/// </summary>
public sealed class FolderLock : IDisposable
{
    /// <summary>Whoever only reads the file, such as a backup, is soon done. A second game need not wait long for its answer.</summary>
    private const float Patience = 2;

    private readonly FileStream? file;

    private FolderLock(FileStream? file) => this.file = file;

    /// <summary>Null while another holds it. A folder in which nothing can be written needs no lock.</summary>
    public static FolderLock? TryTake(string folder)
    {
        FolderLock? taken = null;
        HeldFile.Outwait(() => (taken = TryOpen(Path.Combine(folder, "lock"))) != null, Patience);
        return taken;
    }

    public void Dispose() => file?.Dispose();

    private static FolderLock? TryOpen(string path)
    {
        try
        {
            return new(new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception is IOException && File.Exists(path) ? null : new(null);
        }
    }
}
