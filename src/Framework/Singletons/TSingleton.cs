using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A service without a node, created on the first use of <see cref="S"/>.</summary>
public abstract class TSingleton<T> : ISingleton
    where T : TSingleton<T>, new()
{
    private static readonly Lock Creation = new();
    private static volatile T? instance;

    /// <summary>Somebody has asked for the instance. This does not make one.</summary>
    public static bool Exists => instance != null;

    /// <summary>
    /// The one instance. It is stored before its set-up runs, so the set-up may read this property too.
    /// </summary>
    public static T S
    {
        get
        {
            if (instance is { } existing) return existing;
            lock (Creation)
            {
                if (instance is { } created) return created;
                var fresh = ResetInstance();
                AllSingletons.AddSingleton(fresh);
                return fresh;
            }
        }
    }

    /// <summary>Puts a fresh instance in place of the present one, which is dropped without being told.</summary>
    public static T ResetInstance()
    {
        var fresh = new T();
        instance = fresh;
        fresh.OnSingletonInit();
        return fresh;
    }

    public virtual void OnSingletonInit()
    {
    }

    /// <summary>Tears the current instance down; the next use of <see cref="S"/> makes a new one.</summary>
    public virtual void ReleaseInstance()
    {
        try
        {
            instance?.OnSingletonRelease();
        }
        finally
        {
            instance = null;
        }
    }

    public virtual void OnSingletonRelease() => HostLog.Info("OnSingletonRelease " + typeof(T).Name);
}
