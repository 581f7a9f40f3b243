using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Turns Escape, and a swipe to the right that starts at the left edge, into <see cref="EngineEventID.BackKeyDown"/>.
/// Of the presses that nobody handles every second one does nothing, the others go to the default listener.
/// </summary>
public sealed class KeyCodeTracker(Func<bool> isOn)
{
    private const float SwipeLength = 150;

    private readonly KeyCodeEventInfo info = new();
    private Action? defaultListener;
    private float? swipeStart;
    private bool wasUnhandled;

    public void SetDefaultProcessListener(Action? l) => defaultListener = l;

    /// <summary>To be called late in every frame.</summary>
    public void Update()
    {
        if (!isOn()) return;
        if (Engine.Current.Keyboard.PressedThisFrame(Key.Escape)) ProcessKeyDown();
        if (IsSwipeDone()) ProcessKeyDown();
    }

    public void ProcessKeyDown()
    {
        info.Reset();
        EnumEventSystem.S.Send(EngineEventID.BackKeyDown, info);
        if (info.IsProcess()) return;
        wasUnhandled = !wasUnhandled;
        if (wasUnhandled) defaultListener?.Invoke();
    }

    private bool IsSwipeDone()
    {
        var pointer = Engine.Current.Pointer;
        var fromEdge = pointer.Position.X + Engine.Current.Root.Width / 2;
        if (pointer.PressedThisFrame) swipeStart = fromEdge <= Engine.Current.Root.Width / 8 ? fromEdge : null;
        if (!pointer.ReleasedThisFrame || fromEdge - swipeStart is not >= SwipeLength) return false;
        swipeStart = null;
        return true;
    }
}
