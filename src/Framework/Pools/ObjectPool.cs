namespace ZendaFramework;

/// <summary>The pool of one type. Main thread only.</summary>
public sealed class ObjectPool<T> : TSingleton<ObjectPool<T>>, CountObserverAble
    where T : class, ICacheAble, new()
{
    private readonly Stack<T> cache = new();
    private int maxCount;

    public int currentCount => cache.Count;

    /// <summary>How many objects the pool keeps at most; 0 or less for any number. Lowering it drops the newest.</summary>
    public int maxCacheCount
    {
        get => maxCount;
        set
        {
            maxCount = value;
            if (value <= 0) return;
            while (cache.Count > value) cache.Pop();
        }
    }

    /// <summary>How many objects <see cref="Allocate"/> had to make, counted up to <see cref="maxCreateCount"/>.</summary>
    public int createCount { get; private set; }

    /// <summary>Where the counting stops; 0 for nowhere. No object is ever refused.</summary>
    public int maxCreateCount { get; set; }

    public void Init(int maxCount, int initCount)
    {
        maxCacheCount = maxCount;
        var target = maxCount > 0 ? Math.Min(maxCount, initCount) : initCount;
        while (cache.Count < target) Recycle(new T());
    }

    public T Allocate()
    {
        if (!cache.TryPop(out var t))
        {
            t = new T();
            if (maxCreateCount == 0 || createCount < maxCreateCount) createCount++;
        }
        t.cacheFlag = false;
        return t;
    }

    /// <summary>False when the object was not kept: it is absent, lies here already, or the pool is full.</summary>
    public bool Recycle(T? t)
    {
        if (t is null || t.cacheFlag) return false;
        if (maxCount > 0 && cache.Count >= maxCount)
        {
            t.OnCacheReset();
            return false;
        }
        t.cacheFlag = true;
        t.OnCacheReset();
        cache.Push(t);
        return true;
    }
}
