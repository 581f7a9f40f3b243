using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Downloads one file at a time. It arrives beside its place and takes it only when it is whole and right, so that the old
/// file stays until then.
/// </summary>
public abstract class FileDownloader<T> : TSingleton<T>, IHttpDownloader
    where T : FileDownloader<T>, new()
{
    private bool isBusy;
    private int expectedSize;
    private DownloadProgress arrived;

    /// <summary>The file that is being downloaded, or was last.</summary>
    public string targetFile { get; private set; } = "";

    public long alreadyDownloadByte => arrived.Done;

    /// <summary>From 0 to 1.</summary>
    public float alreadyDownloadProgress =>
        (arrived.Expected > 0 ? arrived.Expected : expectedSize) is > 0 and var whole ? Math.Min(1, (float)arrived.Done / whole) : 0;

    /// <summary>The same as a share of the size that the caller expects.</summary>
    public int alreadyDownloadSize => (int)(alreadyDownloadProgress * expectedSize);

    /// <summary>Whether a download that was cut off goes on where it ended.</summary>
    protected abstract bool Resumes { get; }

    /// <summary>Forgets how far the last download came. A running one is left alone.</summary>
    public void Clear()
    {
        if (!isBusy) arrived = default;
    }

    public bool AddDownloadTask(
        string uri, string localPath, Action<DownloadProgress>? onProgress, Func<byte[], bool>? isValid, Action<string> onError,
        Action<string> onFinshed, int fileSize = 0, bool logError = false)
    {
        if (isBusy)
        {
            HostLog.Error("HttpDownloaderMgr is busy!");
            return false;
        }
        Clear();
        (isBusy, targetFile, expectedSize) = (true, localPath, fileSize);
        Download().Forget();
        return true;

        async Task Download()
        {
            var unfinished = localPath + ".temp";
            var progress = new Progress<DownloadProgress>(there =>
            {
                arrived = there;
                onProgress?.Invoke(there);
            });
            var error = await WebFile.Save(uri, unfinished, Resumes, progress) ?? await Task.Run(() => PutInPlace(unfinished, localPath, isValid));
            isBusy = false;
            if (error != null && logError) HostLog.Error($"WWWDownload :{uri}, WWW Errors:{error}");
            if (error == null) onFinshed(localPath);
            else onError(error);
        }
    }

    private static string? PutInPlace(string unfinished, string path, Func<byte[], bool>? isValid)
    {
        try
        {
            if (isValid?.Invoke(File.ReadAllBytes(unfinished)) == false)
            {
                File.Delete(unfinished);
                return "Raw Data Invalid.";
            }
            WholeFile.PutInPlace(unfinished, path);
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception.Message;
        }
    }
}
