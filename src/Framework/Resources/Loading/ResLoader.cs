using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Loads and holds what one owner needs: a panel, the sprites of a page. The records themselves are shared with other loaders;
/// each loader counts once for every record it holds and gives all of them back together.
/// </summary>
public sealed class ResLoader : DisposableObject, IResLoader, ICacheAble, ICacheType
{
    private static readonly List<ResLoader> Active = [];

    private readonly OrderedDictionary<string, IRes> held = [];
    private readonly LinkedList<IRes> waiting = [];
    private readonly HashSet<string> unfinished = [];
    private readonly List<(IRes Res, Action<bool, IRes> Listener)> listeners = [];
    private IResLoaderStrategy strategy = defaultStrategy;
    private Action? onLoaded;
    private bool isStarting;

    public static DefaultLoaderStrategy defaultStrategy { get; } = new();

    public static int activeResLoaderCount => Active.Count;

    /// <summary>The owner's name, for dumps.</summary>
    public string loaderName { get; private set; } = "";

    public bool cacheFlag { get; set; }

    /// <summary>Of all that is to load, the share that is there, from 0 to 1.</summary>
    public float progress => unfinished.Count == 0 ? 1 : (held.Count - unfinished.Count + unfinished.Sum(name => held[name].progress)) / held.Count;

    public static ResLoader Allocate(string name, IResLoaderStrategy? strategy = null)
    {
        var loader = ObjectPool<ResLoader>.S.Allocate();
        loader.loaderName = name;
        loader.SetStrategy(strategy);
        Active.Add(loader);
        return loader;
    }

    public static void DumpAllResLoaderState()
    {
        var names = Active.Select(loader => "    #LoaderName:" + loader.loaderName);
        Log.i($"## BEGIN DUMP ALL ResLoader State# ActiveCount:{Active.Count}\n" + string.Join('\n', names.Append("## END DUMP ALL ResLoader State")));
    }

    public void SetStrategy(IResLoaderStrategy? strategy) => this.strategy = strategy ?? defaultStrategy;

    /// <summary>
    /// Puts a name and all it needs on the list of what to load next. The listener hears how its load ends, at once when it is
    /// loaded already. False when nothing of that name exists.
    /// </summary>
    /// <param name="lastOrder">False to load it before everything else that waits.</param>
    public bool Add2Load(string name, Action<bool, IRes>? listener = null, bool lastOrder = true)
    {
        if (string.IsNullOrEmpty(name))
        {
            HostLog.Error("Res Name Is Null.");
            return false;
        }
        if (!held.TryGetValue(name, out var res)) res = ResMgr.S.GetRes(name, createNew: true);
        if (res == null) return false;

        if (listener != null)
        {
            listeners.Add((res, listener));
            res.RegisterResListener(listener);
        }
        if (res.resState.isReady() && held.ContainsKey(name)) return true;
        foreach (var needed in res.GetDependResList()) Add2Load(needed);
        Hold(res, lastOrder);
        return true;
    }

    public void Add2Load(IReadOnlyList<string> list)
    {
        for (var i = list.Count - 1; i >= 0; i--) Add2Load(list[i]);
    }

    /// <summary>Loads everything on the list now, also what is under way already.</summary>
    public void LoadSync()
    {
        // The strategy may put more on the list.
        do
        {
            foreach (var res in held.Values.Where(res => unfinished.Contains(res.name)).ToArray())
            {
                waiting.Remove(res);
                var isLoaded = res.LoadSync();
                if (res.resState != eResState.kLoading && unfinished.Remove(res.name) && isLoaded) res.AcceptLoaderStrategySync(this, strategy);
            }
        }
        while (waiting.Count > 0);
        if (unfinished.Count == 0) Finish();
    }

    /// <summary>The asset of that name, loaded now if need be, or null.</summary>
    public object? LoadSync(string name)
    {
        Add2Load(name);
        LoadSync();
        return ResMgr.S.GetRes(name, createNew: false)?.asset;
    }

    /// <summary>Loads the list over the next frames; the listener is called once at the end, whether or not all went well.</summary>
    public void LoadAsync(Action? listener = null)
    {
        onLoaded = listener;
        if (unfinished.Count == 0) CallListener();
        else StartWaiting();
    }

    public bool IsAllResLoadSuccess() => held.Values.All(res => res.resState.isReady());

    public void ReleaseRes(string name)
    {
        if (!held.Remove(name, out var res)) return;
        waiting.Remove(res);
        if (unfinished.Remove(name) && unfinished.Count == 0) onLoaded = null;
        LetGo(res);
    }

    public void ReleaseRes(IReadOnlyList<string> names)
    {
        for (var i = names.Count - 1; i >= 0; i--) ReleaseRes(names[i]);
    }

    public void ReleaseAllRes()
    {
        if (BehaviourSingleton.isApplicationQuit) return;
        onLoaded = null;
        unfinished.Clear();
        waiting.Clear();
        foreach (var res in held.Values) LetGo(res);
        held.Clear();
        for (var i = listeners.Count - 1; i >= 0; i--) listeners[i].Res.UnRegisterResListener(listeners[i].Listener);
        listeners.Clear();
    }

    /// <summary>Gives the bundles back. What was taken out of them stays.</summary>
    public void UnloadImage(bool flag)
    {
        foreach (var res in held.Values.Where(res => res.UnloadImage(flag)).ToArray())
        {
            foreach (var (_, listener) in listeners.Where(entry => entry.Res == res)) res.UnRegisterResListener(listener);
            listeners.RemoveAll(entry => entry.Res == res);
            ReleaseRes(res.name);
        }
    }

    public void Dump()
    {
        foreach (var name in held.Keys) Log.i(name);
    }

    public override void Dispose()
    {
        Active.Remove(this);
        ReleaseAllRes();
        base.Dispose();
    }

    /// <summary>Gives everything back and puts the loader away for its next owner.</summary>
    public void Recycle2Cache() => ObjectPool<ResLoader>.S.Recycle(this);

    public void OnCacheReset()
    {
        Active.Remove(this);
        ReleaseAllRes();
    }

    private void Hold(IRes res, bool lastOrder)
    {
        if (held.TryAdd(res.name, res)) res.AddRef();
        if (res.resState.isReady() || !unfinished.Add(res.name)) return;
        if (lastOrder) waiting.AddLast(res);
        else waiting.AddFirst(res);
    }

    private void LetGo(IRes res)
    {
        res.LoaderUnRegisterListener(OnResLoadFinish);
        res.SubRef();
        ResMgr.S.SetResMapDirty();
    }

    /// <summary>Starts what can be loaded now. What needs something else waits until that has ended, well or not.</summary>
    private void StartWaiting()
    {
        if (isStarting) return;
        isStarting = true;
        while (waiting.FirstOrDefault(res => !res.GetDependResList().Any(unfinished.Contains)) is { } next)
        {
            waiting.Remove(next);
            if (next.resState.isReady())
            {
                unfinished.Remove(next.name);
                continue;
            }
            next.LoaderRegisterListener(OnResLoadFinish);
            next.LoadAsync();
        }
        isStarting = false;
        if (unfinished.Count == 0) Finish();
    }

    private void OnResLoadFinish(bool isLoaded, IRes res)
    {
        if (!unfinished.Remove(res.name)) return;
        res.AcceptLoaderStrategyAsync(this, strategy);
        StartWaiting();
    }

    private void Finish()
    {
        listeners.Clear();
        strategy.OnAllTaskFinish(this);
        CallListener();
    }

    private void CallListener()
    {
        var listener = onLoaded;
        onLoaded = null;
        listener?.Invoke();
    }
}
