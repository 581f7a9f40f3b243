namespace Cardwise.Host;

/// <summary>
/// Keeps a second program out of a folder. The operating system holds the lock, so it ends with the program however that ends;
/// the file that stays behind means nothing.
/// </summary>
public sealed class FolderLock : IDisposable
{
    private readonly FileStream? file;

    private FolderLock(FileStream? file) => this.file = file;

    /// <summary>Null while another holds it. A folder in which nothing can be written needs no lock.</summary>
    public static FolderLock? TryTake(string folder)
    {
        var path = Path.Combine(folder, "lock");
        try
        {
            return new(new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception is IOException && File.Exists(path) ? null : new(null);
        }
    }

    public void Dispose() => file?.Dispose();
}
