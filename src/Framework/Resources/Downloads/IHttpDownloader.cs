namespace ZendaFramework;

/// <summary>Brings a file from the web to the disk.</summary>
public interface IHttpDownloader
{
    /// <summary>
    /// False when the downloader is busy. Otherwise exactly one of <paramref name="onError"/> and <paramref name="onFinshed"/>
    /// is called, with the reason of a failure or with the path of the new file, on the main thread.
    /// </summary>
    bool AddDownloadTask(
        string uri, string localPath, Action<DownloadProgress>? onProgress, Func<byte[], bool>? isValid, Action<string> onError,
        Action<string> onFinshed, int fileSize = 0, bool logError = false);
}
