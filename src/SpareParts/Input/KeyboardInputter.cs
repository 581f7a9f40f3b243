using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Reports when chosen keys go down, are held and come up.</summary>
public sealed class KeyboardInputter
{
    /// <summary>In the order in which they hear: the newest first.</summary>
    private readonly List<KeyCodeMonitor> monitors = [];

    public bool isEnabled { get; set; } = true;

    public void RegisterKeyCodeMonitor(Key key, Action? begin, Action? end, Action? press) =>
        monitors.Insert(0, new(key, begin, end, press));

    public void Release() => monitors.Clear();

    /// <summary>To be called late in every frame.</summary>
    public void Update()
    {
        if (!isEnabled) return;
        foreach (var monitor in monitors.ToArray()) monitor.Step();
    }

    /// <summary>Knows itself whether it has begun, as its key may change while nobody asks.</summary>
    private sealed class KeyCodeMonitor(Key key, Action? begin, Action? end, Action? press)
    {
        private bool isActive;

        public void Step()
        {
            var wasActive = isActive;
            isActive = Engine.Current.Keyboard.IsDown(key);
            if (isActive) (wasActive ? press : begin)?.Invoke();
            else if (wasActive) end?.Invoke();
        }
    }
}
