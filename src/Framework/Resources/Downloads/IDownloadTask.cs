namespace ZendaFramework;

/// <summary>A file that somebody wants from the web.</summary>
public interface IDownloadTask
{
    /// <summary>The file to write. No two tasks at a time may have the same.</summary>
    string localResPath { get; }

    /// <summary>Whether anybody still waits for it.</summary>
    bool needDownload { get; }

    string url { get; }

    /// <summary>The bytes expected, for a server that does not say.</summary>
    int fileSize { get; }

    /// <summary>Whether a failure is an error in the log, or only a warning.</summary>
    bool logError { get; }

    void SetDownloadProgress(DownloadProgress progress);

    /// <summary>Whether these bytes are the right ones; only then do they replace the old file.</summary>
    bool OnValidCheck(byte[] raw);

    void OnDownLoadResult(bool result);
}
