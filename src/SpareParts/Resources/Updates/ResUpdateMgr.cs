namespace ZendaFramework;

/// <summary>Keeps packages of bundles up to date with the server.</summary>
public sealed class ResUpdateMgr : TSingleton<ResUpdateMgr>
{
    private readonly List<ResPackageHandler> handlers = [];

    /// <summary>Raised with each package whose update has ended, well or not.</summary>
    public event Action<ResPackage>? PackageUpdated;

    public bool isUpdateing { get; private set; }

    /// <summary>Of the package whose bundles are being fetched; null at all other times.</summary>
    public ResPackageHandler? currentUpdateHandler { get; private set; }

    public bool needUpdate => handlers.Exists(handler => handler.needUpdate);

    public int needUpdateFileCount => handlers.Sum(handler => handler.needUpdateFileCount);

    public long needUpdateFileSize => handlers.Sum(handler => handler.needUpdateFileSize);

    public int alreadyUpdateFileCount => handlers.Sum(handler => handler.alreadyUpdateFileCount);

    public long alreadyUpdateFileSize =>
        handlers.Sum(handler => handler.alreadyUpdateFileSize) + (currentUpdateHandler == null ? 0 : WWWDownloader.S.alreadyDownloadSize);

    public void AddPackage(ResPackage package) => handlers.Add(new(package));

    public void Clear() => handlers.Clear();

    /// <summary>Asks the server about all packages; true when there is something to update. Only one call at a time works.</summary>
    public async Task<bool> CheckUpdate()
    {
        await RunAlone(handler => handler.CheckUpdateList());
        return needUpdate;
    }

    /// <summary>Fetches what the check found, one package after the other; true when nothing is missing any more.</summary>
    public async Task<bool> StartUpdate()
    {
        await RunAlone(async handler =>
        {
            if (!handler.needUpdate) return;
            currentUpdateHandler = handler;
            await handler.StartUpdate();
            PackageUpdated?.Invoke(handler.package);
        });
        return !needUpdate;
    }

    private async Task RunAlone(Func<ResPackageHandler, Task> work)
    {
        if (isUpdateing) return;
        isUpdateing = true;
        try
        {
            foreach (var handler in handlers.ToArray()) await work(handler);
        }
        finally
        {
            isUpdateing = false;
            currentUpdateHandler = null;
        }
    }
}
