using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Downloads one file at a time. It arrives beside its place and takes it only when it is whole and right, so that the old
/// file stays until then.
/// </summary>
public abstract class FileDownloader<T> : TSingleton<T>
    where T : FileDownloader<T>, new()
{
    private bool isBusy;

    /// <summary>Whether a download that was cut off goes on where it ended.</summary>
    protected abstract bool Resumes { get; }

    /// <summary>
    /// False when the downloader is busy. Otherwise exactly one of the last two is called, with the reason of a failure or
    /// with the path of the new file, on the main thread.
    /// </summary>
    public bool AddDownloadTask(
        string uri, string localPath, Action<DownloadProgress>? onProgress, Func<byte[], bool>? isValid, Action<string> onError, Action<string> onFinshed)
    {
        if (isBusy)
        {
            HostLog.Error("HttpDownloaderMgr is busy!");
            return false;
        }
        isBusy = true;
        Download().Forget();
        return true;

        async Task Download()
        {
            var unfinished = localPath + ".temp";
            var progress = new Progress<DownloadProgress>(there => onProgress?.Invoke(there));
            var error = await WebFile.Save(uri, unfinished, Resumes, progress) ?? PutInPlace(unfinished, localPath, isValid);
            isBusy = false;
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
