/*
 * Passes registrations on to a bus and lists those it accepted, for withdrawal in one go. A bus
 * must be set before registering, and stay the same until everything is withdrawn, since
 * withdrawal goes to the bus set at that moment.
 */
namespace ZendaFramework;

/// <summary>Remembers one owner's registrations on a bus, so that they can be withdrawn together.</summary>
public sealed class EventRegister : ICacheAble
{
    private readonly List<(int Key, OnEvent Listener)> registrations = [];

    public EventRegister()
    {
    }

    public EventRegister(EnumEventSystem eventSystem) => this.eventSystem = eventSystem;

    public EnumEventSystem? eventSystem { get; set; }

    public bool cacheFlag { get; set; }

    public void Register<K>(K key, OnEvent l) where K : struct
    {
        if (eventSystem is null) throw new InvalidOperationException("The register has no event system.");
        // A registration the bus answers with false is not listed, so this register will not
        // withdraw it later.
        if (eventSystem.Register(key, l)) registrations.Add((EnumEventSystem.ToId(key), l));
    }

    /// <inheritdoc cref="EnumEventSystem.Register{T}(Action{T})"/>
    public void Register<T>(Action<T> listener) where T : class, IEventContent => Register(EventOf<T>.Id, EnumEventSystem.ToListener(listener));

    /// <summary>Withdraws every registration, the newest first.</summary>
    public void UnRegisterAll()
    {
        for (var i = registrations.Count - 1; i >= 0; i--)
            eventSystem?.UnRegister(registrations[i].Key, registrations[i].Listener);
        registrations.Clear();
    }

    public void Reset()
    {
        // Must come before the bus is cleared: without one, the list would be emptied but no
        // listener withdrawn.
        UnRegisterAll();
        eventSystem = null;
    }

    public void OnCacheReset() => Reset();
}
