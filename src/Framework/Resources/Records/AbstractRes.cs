using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// What all kinds of records share: the way from waiting over loading to ready and back, and those who wait for it.
/// A kind says how to get its asset.
/// </summary>
public abstract class AbstractRes : RefCounter, IRes, ICacheAble
{
    private Action<bool, IRes>? resListener;
    private Action<bool, IRes>? loaderListener;
    private IRes[] heldDepends = [];

    /// <summary>What the load gave; null unless the record is ready.</summary>
    protected object? loaded;

    public string name { get; protected set; } = "";

    public eResState resState { get; private set; }

    public virtual object? asset => loaded;

    public virtual object? rawAsset => null;

    public bool cacheFlag { get; set; }

    public float progress => resState switch
    {
        eResState.kReady => 1,
        eResState.kLoading => CalculateProgress(),
        _ => 0,
    };

    public void RegisterResListener(Action<bool, IRes>? listener)
    {
        if (resState.isReady()) listener?.Invoke(true, this);
        else resListener += listener;
    }

    public void UnRegisterResListener(Action<bool, IRes>? listener) => resListener -= listener;

    public void LoaderRegisterListener(Action<bool, IRes>? listener)
    {
        if (resState.isReady()) listener?.Invoke(true, this);
        else loaderListener += listener;
    }

    public void LoaderUnRegisterListener(Action<bool, IRes>? listener) => loaderListener -= listener;

    public virtual IReadOnlyList<string> GetDependResList() => [];

    public bool IsDependResLoadFinish() =>
        GetDependResList().All(needed => ResMgr.S.GetRes(needed, createNew: false)?.resState == eResState.kReady);

    public virtual void AcceptLoaderStrategySync(IResLoader loader, IResLoaderStrategy strategy) => strategy.OnSyncLoadFinish(loader, this);

    public virtual void AcceptLoaderStrategyAsync(IResLoader loader, IResLoaderStrategy strategy) => strategy.OnAsyncLoadFinish(loader, this);

    public virtual bool UnloadImage(bool flag) => false;

    public virtual bool LoadSync()
    {
        if (!resState.isReady())
        {
            resState = eResState.kLoading;
            Finish(Guard(Load));
        }
        return resState.isReady();
    }

    public virtual void LoadAsync()
    {
        if (StartLoading()) ResMgr.S.PostIEnumeratorTask(this);
    }

    /// <summary>Nobody waits any more for a record without holders: its load ends without an asset.</summary>
    public async Task StartIEnumeratorTask(Action finishCallback)
    {
        HoldDependRes();
        var result = refCount > 0 ? await Guard(LoadLater) : null;
        UnHoldDependRes();
        if (resState == eResState.kLoading) Finish(refCount > 0 ? result : null);
        finishCallback();
    }

    public bool ReleaseRes()
    {
        resListener = null;
        loaderListener = null;
        if (resState == eResState.kLoading) return false;
        if (resState.isReady()) OnReleaseRes();
        loaded = null;
        resState = eResState.kWaiting;
        return true;
    }

    public abstract void Recycle2Cache();

    public virtual void OnCacheReset()
    {
        name = "";
        resListener = null;
    }

    /// <summary>The asset, or null when it cannot be had; the reason is logged.</summary>
    protected abstract object? Load();

    protected virtual async Task<object?> LoadLater()
    {
        await Wait.NextFrame();
        // Meanwhile nobody may want it any more, or somebody may have wanted it at once.
        return refCount > 0 && resState == eResState.kLoading ? Load() : null;
    }

    protected virtual float CalculateProgress() => 0;

    protected virtual void OnReleaseRes()
    {
    }

    /// <summary>A record that is being loaded keeps its asset until the resource manager sweeps.</summary>
    protected override void OnZeroRef()
    {
        if (resState != eResState.kLoading) ReleaseRes();
    }

    /// <summary>Keeps what this record needs from being released, until <see cref="UnHoldDependRes"/>.</summary>
    protected void HoldDependRes()
    {
        var needed = GetDependResList().Select(other => ResMgr.S.GetRes(other, createNew: false)).OfType<IRes>().ToArray();
        foreach (var res in needed) res.AddRef();
        heldDepends = [.. heldDepends, .. needed];
    }

    protected void UnHoldDependRes()
    {
        var held = heldDepends;
        heldDepends = [];
        foreach (var res in held) res.SubRef();
        if (held.Length > 0) ResMgr.S.SetResMapDirty();
    }

    /// <summary>False when the record is loaded or about to be.</summary>
    protected bool StartLoading()
    {
        if (resState != eResState.kWaiting) return false;
        resState = eResState.kLoading;
        return true;
    }

    /// <summary>Ends the load under way; without a result it has failed.</summary>
    protected void Finish(object? result)
    {
        loaded = result;
        resState = result == null ? eResState.kWaiting : eResState.kReady;
        Notify(ref resListener);
        Notify(ref loaderListener);
    }

    /// <summary>Everyone hears the outcome once, even when a listener before them fails.</summary>
    private void Notify(ref Action<bool, IRes>? listeners)
    {
        var waiting = listeners;
        listeners = null;
        var isReady = resState.isReady();
        foreach (var listener in Delegate.EnumerateInvocationList(waiting))
        {
            try
            {
                listener(isReady, this);
            }
            catch (Exception exception)
            {
                HostLog.Error(name, exception);
            }
        }
    }

    private object? Guard(Func<object?> load)
    {
        try
        {
            return load();
        }
        catch (Exception exception)
        {
            HostLog.Error(name, exception);
            return null;
        }
    }

    private async Task<object?> Guard(Func<Task<object?>> load)
    {
        try
        {
            return await load();
        }
        catch (Exception exception)
        {
            HostLog.Error(name, exception);
            return null;
        }
    }
}
