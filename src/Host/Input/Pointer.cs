using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// The one finger or mouse. The platform reports what it does at any time; the handlers hear of it in the pointer's place of
/// the frame.
/// </summary>
public sealed class Pointer(DrawOrder order, Clock clock)
{
    private const float DoubleClickSeconds = 0.4f;

    /// <summary>The pause before a double click is at least so many times the one within it. Clicks at an even pace are single ones.</summary>
    private const float Haste = 1.5f;

    /// <summary>No frame counts for more of them, or a stall would make two clicks of a double one.</summary>
    private const float LongestFrame = 0.1f;

    private readonly Queue<(Change Kind, Vector2 Value)> changes = new();
    private readonly PointerEvent told = new();

    private Node? pressed;
    private Node? clicked;
    private Node? dragged;

    /// <summary>The last press: what a click there reaches, the pause since the one before it at the same place, and how long ago it was.</summary>
    private (Node? Reached, Vector2 Place, float Pause, float Age) last = (null, default, 0, float.PositiveInfinity);

    private enum Change { Move, Press, Release, Cancel, Wheel }

    /// <summary>Where it is or was last, in the world.</summary>
    public Vector2 Position { get; private set; }

    public bool IsDown { get; private set; }

    public bool PressedThisFrame { get; private set; }

    public bool ReleasedThisFrame { get; private set; }

    /// <summary>How far it must move before a press becomes a drag, as no hand is still in a click. Half of it is enough where the drag costs no click, as in a text field.</summary>
    public float DragThreshold { get; set; } = 28;

    /// <summary>Off: the pointer still moves and presses, but no handler hears of it.</summary>
    public bool ReachesHandlers { get; set; } = true;

    /// <summary>Raised at every press, before the handlers, with the topmost node under it.</summary>
    public event Action<Node?>? Pressed;

    public void MoveTo(Vector2 world) => changes.Enqueue((Change.Move, world));

    public void Press() => changes.Enqueue((Change.Press, default));

    public void Release() => changes.Enqueue((Change.Release, default));

    /// <summary>Nobody will tell of the release: a press ends here, and is no click.</summary>
    public void Cancel() => changes.Enqueue((Change.Cancel, default));

    public void TurnWheel(Vector2 notches) => changes.Enqueue((Change.Wheel, notches));

    /// <summary>All nodes that a tap at a place would meet, the topmost first.</summary>
    public List<Node> HitsAt(Vector2 world)
    {
        var hits = new List<Node>();
        HitTest.Collect(order, world, hits);
        return hits;
    }

    public Node? TopmostAt(Vector2 world) => HitTest.Topmost(order, world);

    /// <summary>
    /// The second half of a double click reaches only what the first half has reached, and nothing that has come into its place.
    /// Who clicks on means it: nobody double-clicks three times.
    /// </summary>
    public bool IsDeafAt(Vector2 world) => last.Reached != null && PauseAt(world) is < DoubleClickSeconds and var pause
        && last.Pause > Math.Max(DoubleClickSeconds, pause * Haste)
        && (FindClicked(world) != last.Reached || last.Reached.ComponentList.Any(part => part is IClickHandler { HearsDoubleClicks: false }));

    /// <summary>Delivers a click without the pointer, to the node or the nearest one above it that takes clicks.</summary>
    public void Click(Node node)
    {
        told.Hit = node;
        told.Position = told.PressPosition = node.Position;
        told.IsDragging = false;
        Tell<IClickHandler>(NearestWith<IClickHandler>(node), static (handler, pointer) => handler.OnClick(pointer));
    }

    internal void Run()
    {
        PressedThisFrame = ReleasedThisFrame = false;
        last.Age += Math.Min(clock.UnscaledDeltaTime, LongestFrame);
        // What handlers add, a scripted tap for example, is for the next frame.
        for (var left = changes.Count; left > 0; left--)
        {
            var (kind, value) = changes.Dequeue();
            switch (kind)
            {
                case Change.Move: OnMove(value); break;
                case Change.Press when !IsDown: OnPress(); break;
                case Change.Release when IsDown: OnRelease(); break;
                case Change.Cancel when IsDown: OnCancel(); break;
                case Change.Wheel: OnWheel(value); break;
            }
        }
    }

    private void OnMove(Vector2 world)
    {
        told.Movement = world - Position;
        told.Position = Position = world;
        if (!IsDown || dragged == null || told.Movement == Vector2.Zero) return;
        if (!told.IsDragging)
        {
            if (Vector2.Distance(world, told.PressPosition) < (clicked == dragged ? DragThreshold / 2 : DragThreshold)) return;
            BeginDrag();
        }
        Tell<IDragHandler>(dragged, static (handler, pointer) => handler.OnDrag(pointer));
    }

    private void OnPress()
    {
        var isDeaf = IsDeafAt(Position);
        last = (FindClicked(Position), Position, PauseAt(Position), 0);
        if (isDeaf) return;
        IsDown = PressedThisFrame = true;
        told.PressPosition = Position;
        told.Movement = Vector2.Zero;
        told.IsDragging = false;
        var hit = told.Hit = TopmostAt(Position);
        Pressed?.Invoke(hit);
        pressed = clicked = dragged = null;
        if (!ReachesHandlers || hit == null || !Group.AllowsPress(hit)) return;
        clicked = NearestWith<IClickHandler>(hit);
        pressed = NearestWith<IPressHandler>(hit) ?? clicked;
        dragged = NearestWith<IDragHandler>(hit);
        Tell<IDragHandler>(dragged, static (handler, pointer) => handler.OnDragPossible(pointer));
        // It has caught something that moved.
        if (told.IsDragging) BeginDrag();
        Tell<IPressHandler>(pressed, static (handler, pointer) => handler.OnPress(pointer));
    }

    private float PauseAt(Vector2 world) => Vector2.Distance(world, last.Place) < DragThreshold ? last.Age : float.PositiveInfinity;

    private Node? FindClicked(Vector2 world) =>
        ReachesHandlers && TopmostAt(world) is { } hit && Group.AllowsPress(hit) ? NearestWith<IClickHandler>(hit) : null;

    private void BeginDrag()
    {
        told.IsDragging = true;
        last.Age = float.PositiveInfinity;
        // Whoever drags a list does not mean the button on which the finger went down.
        if (pressed != dragged) EndPress();
        if (clicked != dragged) clicked = null;
        Tell<IDragHandler>(dragged, static (handler, pointer) => handler.OnDragBegin(pointer));
    }

    private void OnRelease()
    {
        IsDown = false;
        ReleasedThisFrame = true;
        told.Movement = Vector2.Zero;
        told.Hit = TopmostAt(Position);
        EndPress();
        var isClick = clicked != null && ReachesHandlers && NearestWith<IClickHandler>(told.Hit) == clicked;
        if (isClick) Tell<IClickHandler>(clicked, static (handler, pointer) => handler.OnClick(pointer));
        if (told.IsDragging) Tell<IDragHandler>(dragged, static (handler, pointer) => handler.OnDragEnd(pointer));
        told.IsDragging = false;
        clicked = dragged = null;
    }

    private void OnCancel()
    {
        clicked = null;
        OnRelease();
        ReleasedThisFrame = false;
    }

    private void EndPress()
    {
        Tell<IReleaseHandler>(pressed, static (handler, pointer) => handler.OnRelease(pointer));
        pressed = null;
    }

    private void OnWheel(Vector2 notches)
    {
        if (!ReachesHandlers) return;
        told.Wheel = notches;
        told.Hit = TopmostAt(Position);
        Tell<IWheelHandler>(NearestWith<IWheelHandler>(told.Hit), static (handler, pointer) => handler.OnWheel(pointer));
    }

    private static Node? NearestWith<T>(Node? node) where T : class
    {
        for (; node != null; node = node.Parent)
            foreach (var component in node.ComponentList)
                if (component is T && component.IsRunning) return node;
        return null;
    }

    private void Tell<T>(Node? node, Action<T, PointerEvent> call) where T : class
    {
        if (node == null) return;
        // Handlers may take components off the node or close their panel.
        foreach (var component in node.ComponentList.ToArray())
        {
            if (component is not T handler || !component.IsRunning) continue;
            try
            {
                call(handler, told);
            }
            catch (Exception exception)
            {
                HostLog.Error($"{component.GetType().Name} on {node.PathName}", exception);
            }
        }
    }
}
