using System.Runtime.CompilerServices;

namespace ZendaFramework;

/// <summary>
/// The event bus. A key is a member of an enumeration or a plain integer; all keys are one integer space.
/// Listeners are called in the order in which they registered. Main thread only.
/// </summary>
public sealed class EnumEventSystem : TSingleton<EnumEventSystem>, ICacheAble
{
    private static readonly object?[] NoParam = [];

    private readonly Dictionary<int, EventListeners> listeners = new(50);

    public bool cacheFlag { get; set; }

    /// <summary>Of all keys.</summary>
    public IEnumerable<OnEvent> Listeners => listeners.Values.SelectMany(list => list.All);

    /// <summary>False when the listener is registered for this key already; it is then kept once.</summary>
    public bool Register<K>(K key, OnEvent fun) where K : struct
    {
        var id = ToId(key);
        if (!listeners.TryGetValue(id, out var list)) listeners[id] = list = new EventListeners();
        if (list.Add(fun)) return true;
        Log.Log_FrameWork("Already Register Same Event:" + key);
        return false;
    }

    /// <summary>Hears an event with what it carries. Whoever wants to withdraw it uses an <see cref="EventRegister"/>.</summary>
    public bool Register<T>(Action<T> listener) where T : class, IEventContent => Register(EventOf<T>.Id, ToListener(listener));

    public void UnRegister<K>(K key, OnEvent fun) where K : struct
    {
        if (listeners.TryGetValue(ToId(key), out var list)) list.Remove(fun);
    }

    /// <summary>Drops a key that is never used again, with whoever still listens.</summary>
    internal void Forget(int key) => listeners.Remove(key);

    /// <summary>
    /// False when nobody ever registered for the key. A listener that throws ends the sending, and the sender gets the exception.
    /// </summary>
    public bool Send<K>(K key, params object?[] param) where K : struct
    {
        var id = ToId(key);
        if (!listeners.TryGetValue(id, out var list)) return false;
        list.Send(id, param);
        return true;
    }

    public bool Send<K>(K key) where K : struct => Send(key, NoParam);

    public void OnCacheReset() => listeners.Clear();

    public override void OnSingletonRelease()
    {
        base.OnSingletonRelease();
        listeners.Clear();
    }

    internal static OnEvent ToListener<T>(Action<T> listener) where T : class, IEventContent => (_, param) => listener((T)param[0]!);

    public static int ToId<K>(K key) where K : struct => Unsafe.BitCast<K, int>(key);
}
