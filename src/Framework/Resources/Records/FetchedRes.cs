using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A record whose name is a prefix and an address. It cannot be had at once, only over some frames.</summary>
public abstract class FetchedRes : AbstractRes, IDownloadTask
{
    public string url { get; private set; } = "";

    public virtual string localResPath => $"{PathHelper.persistentDataPath4Photo}Photo_{url.GetHashCode(StringComparison.Ordinal)}";

    public bool needDownload => refCount > 0;

    /// <summary>Nobody knows it beforehand.</summary>
    public int fileSize => 1;

    public bool logError => true;

    /// <summary>An empty address changes nothing.</summary>
    public void SetUrl(string url)
    {
        if (url.Length > 0) this.url = url;
    }

    public override bool LoadSync() => false;

    public override void LoadAsync()
    {
        if (StartLoading()) OnDownLoadResult(true);
    }

    /// <summary>These files are too small for a progress.</summary>
    public void SetDownloadProgress(DownloadProgress progress)
    {
    }

    public bool OnValidCheck(byte[] raw) => true;

    public void OnDownLoadResult(bool result)
    {
        if (result && needDownload) ResMgr.S.PostIEnumeratorTask(this);
        else Finish(null);
    }

    protected void SetName(string full, string prefix)
    {
        name = full;
        url = full.StartsWith(prefix, StringComparison.Ordinal) ? full[prefix.Length..] : full;
    }

    protected override object? Load() => null;

    protected override async Task<object?> LoadLater()
    {
        var (bytes, error) = await Fetch();
        if (bytes == null) HostLog.Error($"Res:{url}, WWW Errors:{error}");
        return bytes == null ? null : Read(bytes);
    }

    protected virtual Task<(byte[]? Bytes, string Error)> Fetch() => WebFile.Read(url);

    protected abstract object? Read(byte[] bytes);
}
