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

    public string name { get; protected set; } = "";

    public eResState resState { get; private set; }

    public object? asset { get; private set; }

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
        if (resState == eResState.kReady) listener?.Invoke(true, this);
        else resListener += listener;
    }

    public void UnRegisterResListener(Action<bool, IRes>? listener) => resListener -= listener;

    public void LoaderRegisterListener(Action<bool, IRes>? listener)
    {
        if (resState == eResState.kReady) listener?.Invoke(true, this);
        else loaderListener += listener;
    }

    public void LoaderUnRegisterListener(Action<bool, IRes>? listener) => loaderListener -= listener;

    public virtual IReadOnlyList<string> GetDependResList() => [];

    public virtual bool UnloadImage(bool flag) => false;

    public virtual bool LoadSync()
    {
        if (resState != eResState.kWaiting) return false;
        resState = eResState.kLoading;
        return Finish(Guard(Load));
    }

    public virtual void LoadAsync()
    {
        if (resState != eResState.kWaiting) return;
        resState = eResState.kLoading;
        ResMgr.S.PostIEnumeratorTask(this);
    }

    /// <summary>Nobody waits any more for a record without holders: its load ends without an asset.</summary>
    public async Task StartIEnumeratorTask(Action finishCallback)
    {
        object? loaded = null;
        try
        {
            if (refCount > 0) loaded = await LoadLater();
        }
        catch (Exception exception)
        {
            HostLog.Error(name, exception);
        }
        Finish(refCount > 0 ? loaded : null);
        finishCallback();
    }

    public bool ReleaseRes()
    {
        resListener = null;
        loaderListener = null;
        if (resState == eResState.kLoading) return false;
        if (resState == eResState.kReady) OnReleaseRes();
        asset = null;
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
        return refCount > 0 ? Load() : null;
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

    private bool Finish(object? loaded)
    {
        asset = loaded;
        resState = loaded == null ? eResState.kWaiting : eResState.kReady;
        Notify(ref resListener);
        Notify(ref loaderListener);
        return loaded != null;
    }

    /// <summary>Everyone hears the outcome once, even when a listener before them fails.</summary>
    private void Notify(ref Action<bool, IRes>? listeners)
    {
        var waiting = listeners;
        listeners = null;
        var isReady = resState == eResState.kReady;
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
}
