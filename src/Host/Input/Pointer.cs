using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// The one finger or mouse. The platform reports what it does at any time; the handlers hear of it in the pointer's place of
/// the frame.
/// </summary>
public sealed class Pointer(DrawOrder order, Clock clock)
{
    /// <summary>So soon after each other clicks at one place go on.</summary>
    private const float LongestPause = 0.5f;

    /// <summary>The pause before a double click is more than so many times the one within it. Clicks at an even pace are single ones.</summary>
    private const float Haste = 2;

    private const float LongestFrame = 0.1f;

    /// <summary>In drag thresholds: how far a click may slip, and how far beside the last one it may land and still go on from it.</summary>
    private const float Slip = 1.5f, Tremor = 3;

    private readonly Queue<(Change Kind, Vector2 Value)> changes = new();
    private readonly PointerEvent told = new();

    private Node? pressed;
    private Node? clicked;
    private Node? dragged;

    /// <summary>Where <see cref="clicked"/> was pressed, as seen from it.</summary>
    private Vector2 spot;

    /// <summary>The last press: what a click there reaches, the pause since the one before it, when it was, and since when clicks go on there.</summary>
    private (Node? Reached, Vector2 Place, double Pause, double Time, double Begun) last = (null, default, 0, double.NegativeInfinity, 0);

    private enum Change { Move, Press, Release, Cancel, Wheel }

    /// <summary>Seconds since the start. No frame counts for more than a tenth, or a stall would make two clicks of a double one.</summary>
    public double Time { get; private set; }

    /// <summary>Where it is or was last, in the world.</summary>
    public Vector2 Position { get; private set; }

    public bool IsDown { get; private set; }

    public bool PressedThisFrame { get; private set; }

    public bool ReleasedThisFrame { get; private set; }

    /// <summary>The wheel was turned, and what lies under the pointer may have moved.</summary>
    public bool TurnedThisFrame { get; private set; }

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

    /// <summary>No handler would hear of a click there now.</summary>
    public bool IsDeafAt(Vector2 world) => IsSecondHalfAt(world) || FindHearing(world) == null;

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
        PressedThisFrame = ReleasedThisFrame = TurnedThisFrame = false;
        Time += Math.Min(clock.UnscaledDeltaTime, LongestFrame);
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
            // Aslant it begins as soon as straight. Across the ways of a list a click may slip, but a swipe is none.
            var way = world - told.PressPosition;
            var isAcross = (way * told.Ways).Length() < DragThreshold / 2;
            if (way.Length() < DragThreshold * (isAcross ? Slip : clicked == dragged ? 0.5f : 1)) return;
            BeginDrag();
        }
        Tell<IDragHandler>(dragged, static (handler, pointer) => handler.OnDrag(pointer));
    }

    private void OnPress()
    {
        var isSecondHalf = IsSecondHalfAt(Position);
        var heard = isSecondHalf ? null : FindHearing(Position);
        last = (NearestWith<IClickHandler>(heard), Position, Time - last.Time, Time, GoesOnAt(Position, Tremor) ? last.Begun : Time);
        (IsDown, PressedThisFrame) = (true, !isSecondHalf);
        told.PressPosition = Position;
        told.Movement = Vector2.Zero;
        told.IsDragging = false;
        told.Ways = Vector2.One;
        var hit = told.Hit = TopmostAt(Position);
        if (!isSecondHalf) Pressed?.Invoke(hit);
        clicked = NearestWith<IClickHandler>(heard);
        spot = clicked?.ToLocal(Position) ?? default;
        pressed = NearestWith<IPressHandler>(heard) ?? clicked;
        // Whoever drags answers nothing, so he may begin where no click is heard.
        dragged = ReachesHandlers ? NearestWith<IDragHandler>(hit) : null;
        Tell<IDragHandler>(dragged, static (handler, pointer) => handler.OnDragPossible(pointer));
        // It has caught something that moved.
        if (told.IsDragging) BeginDrag();
        Tell<IPressHandler>(pressed, static (handler, pointer) => handler.OnPress(pointer));
    }

    /// <summary>
    /// A double click is a single one: its second half reaches nothing, not even what has come into the place of the first, unless
    /// that is still there and takes both. Who clicks on means it: nobody double-clicks three times.
    /// </summary>
    private bool IsSecondHalfAt(Vector2 world) => GoesOnAt(world) && last.Pause > Haste * (Time - last.Time) && last.Reached is { } reached
        && !(NearestWith<IClickHandler>(FindHearing(world)) == reached && reached.ComponentList.Any(part => part is IClickHandler { HearsDoubleClicks: true }));

    private bool GoesOnAt(Vector2 world, float reach = 1) => Time - last.Time < LongestPause && Vector2.Distance(world, last.Place) < reach * DragThreshold;

    /// <summary>What hears of a press there.</summary>
    private Node? FindHearing(Vector2 world) =>
        ReachesHandlers && TopmostAt(world) is { } hit && Group.AllowsPress(hit, GoesOnAt(world, Tremor) ? Time - last.Begun : 0) ? hit : null;

    private void BeginDrag()
    {
        told.IsDragging = true;
        last.Time = double.NegativeInfinity;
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
        // It may have sunk under the pointer, and no hand is still: near its edge neither costs the click.
        var end = clicked != null && Vector2.Distance(Position, told.PressPosition) < Slip * DragThreshold ? TopmostAt(clicked.ToWorldPoint(spot)) : told.Hit;
        var isClick = clicked != null && ReachesHandlers && NearestWith<IClickHandler>(end) == clicked;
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
        TurnedThisFrame = true;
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
