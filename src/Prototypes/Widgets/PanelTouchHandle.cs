namespace Darten;

/// <summary>Keeps a flag that every finished drag turns on and a drag that goes too far turns off.</summary>
public sealed class PanelTouchHandle : Component, IDragHandler
{
    public Vector2 startPosition { get; private set; }

    /// <summary>The farthest that a drag may go along either axis.</summary>
    public float dragThreshold { get; set; } = 100;

    public bool active { get; private set; }

    public void OnDragBegin(PointerEvent pointer) => startPosition = pointer.Position;

    public void OnDrag(PointerEvent pointer)
    {
        if (Vector2.GreaterThanAny(Vector2.Abs(pointer.Position - startPosition), new(dragThreshold))) active = false;
    }

    public void OnDragEnd(PointerEvent pointer) => active = true;

    protected override void OnCreate() => active = false;
}
