namespace ZendaFramework;

/// <summary>For large files: goes on with a download that was cut off.</summary>
public sealed class HttpDownloaderMgr : FileDownloader<HttpDownloaderMgr>
{
    protected override bool Resumes => true;
}
