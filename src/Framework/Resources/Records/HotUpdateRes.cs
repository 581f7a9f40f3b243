using System.Security.Cryptography;

namespace ZendaFramework;

/// <summary>
/// A file that is downloaded into the player's folder. Once it is there the record is ready; what is in the file is had
/// through the records of its bundle.
/// </summary>
public sealed class HotUpdateRes : AbstractRes, IDownloadTask
{
    public const string PREFIX_KEY = "HotUpdateRes:";

    private Func<byte[], bool>? checker;
    private DownloadProgress downloaded;

    public override object? asset => null;

    public string localResPath { get; private set; } = "";

    public string url { get; private set; } = "";

    public bool needDownload => refCount > 0;

    public int fileSize { get; private set; }

    /// <summary>A file that cannot be had now is asked for again later.</summary>
    public bool logError => false;

    public static HotUpdateRes Allocate(string name)
    {
        var res = ObjectPool<HotUpdateRes>.S.Allocate();
        res.name = name;
        return res;
    }

    /// <summary>Says what to download, before the load begins. An empty address lets it fail at once.</summary>
    public void SetUpdateInfo(string localPath, string url, int fileSize = 0, Func<byte[], bool>? checker = null)
    {
        localResPath = localPath;
        this.url = url;
        this.fileSize = fileSize;
        this.checker = checker;
    }

    /// <summary>A bundle goes to its place among the downloads, if it is the one that the table means.</summary>
    public void SetUpdateInfo(ABUnit unit, string? relativePath = null) => SetUpdateInfo(
        PathHelper.AssetBundleName2PersistPath(relativePath ?? unit.abName),
        ResPackage.GetAssetUrl(unit.abName),
        unit.fileSize,
        raw => Convert.ToHexStringLower(MD5.HashData(raw)) == unit.md5);

    public override bool LoadSync() => false;

    public override void LoadAsync()
    {
        if (!StartLoading()) return;
        downloaded = default;
        if (url.Length == 0) Finish(null);
        else ResDownloader.S.AddDownloadTask(this);
    }

    public void SetDownloadProgress(DownloadProgress progress) => downloaded = progress;

    public bool OnValidCheck(byte[] raw) => checker?.Invoke(raw) ?? true;

    public void OnDownLoadResult(bool result) => Finish(result && needDownload ? localResPath : null);

    public override void Recycle2Cache() => ObjectPool<HotUpdateRes>.S.Recycle(this);

    public override void OnCacheReset()
    {
        base.OnCacheReset();
        SetUpdateInfo("", "");
    }

    protected override object? Load() => null;

    protected override float CalculateProgress() => downloaded.Expected > 0 ? (float)downloaded.Done / downloaded.Expected : 0;
}
