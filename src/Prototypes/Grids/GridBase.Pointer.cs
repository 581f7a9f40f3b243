namespace GridUtils;

/// <remarks>A grid keeps the pointer's doings from whatever lies above it in the tree. A game overrides those that it plays with.</remarks>
public partial class GridBase : IPressHandler, IReleaseHandler, IDragHandler
{
    private Vector2? lastPointer;
    private bool isUnderPointer;

    public virtual void OnPress(PointerEvent pointer) { }

    public virtual void OnRelease(PointerEvent pointer) { }

    public virtual void OnDragBegin(PointerEvent pointer) { }

    public virtual void OnDrag(PointerEvent pointer) { }

    public virtual void OnDragEnd(PointerEvent pointer) { }

    /// <summary>The pointer has moved over the grid, pressed or not.</summary>
    public virtual void OnPointerMove(Vector2 position) { }

    public virtual void OnPointerExit(Vector2 position) { }

    // The host tells nobody of a pointer that only hovers.
    protected override void OnFrame()
    {
        var pointer = Engine.Current.Pointer;
        if (pointer.Position == lastPointer) return;
        var wasUnderPointer = isUnderPointer;
        (lastPointer, isUnderPointer) = (pointer.Position, pointer.TopmostAt(pointer.Position)?.IsBelow(Node) == true);
        if (isUnderPointer) OnPointerMove(pointer.Position);
        else if (wasUnderPointer) OnPointerExit(pointer.Position);
    }
}
