using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Reports when chosen keys go down, are held and come up.</summary>
public sealed class KeyboardInputter
{
    private readonly List<(Key Key, Action? Begin, Action? End, Action? Press)> monitors = [];

    public bool isEnabled { get; set; } = true;

    public void RegisterKeyCodeMonitor(Key key, Action? begin, Action? end, Action? press) => monitors.Add((key, begin, end, press));

    public void Release() => monitors.Clear();

    /// <summary>To be called late in every frame.</summary>
    public void Update()
    {
        if (!isEnabled) return;
        var keyboard = Engine.Current.Keyboard;
        foreach (var (key, begin, end, press) in monitors.ToArray())
        {
            if (keyboard.PressedThisFrame(key)) begin?.Invoke();
            else if (keyboard.IsDown(key)) press?.Invoke();
            if (keyboard.ReleasedThisFrame(key)) end?.Invoke();
        }
    }
}
