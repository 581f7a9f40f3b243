using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>Lets the player move its node out of his way. Where he lets go, it glides to the nearer side of the screen.</summary>
public sealed class FloatingDragIcon : Component, IDragHandler
{
    private Vector2 dragOffset;
    private Vector2 startDragPosition;
    private bool isDragging;

    public float dragThreshold { get; set; } = 10;

    public float snapDuration { get; set; } = 0.3f;

    public Ease snapEase { get; set; } = Ease.OutQuad;

    public void OnDragBegin(PointerEvent pointer) => (startDragPosition, isDragging) = (pointer.PressPosition, false);

    public void OnDrag(PointerEvent pointer)
    {
        if (!isDragging)
        {
            if (Vector2.Distance(pointer.Position, startDragPosition) <= dragThreshold) return;
            Node.KillTweens();
            (dragOffset, isDragging) = (startDragPosition - Node.Position, true);
        }
        Node.Position = pointer.Position - dragOffset;
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (!isDragging) return;
        isDragging = false;
        var room = Node.Parent!.Rect;
        var (least, most) = (room.Min + Node.Size / 2, room.Max - Node.Size / 2);
        var place = Node.LocalPosition;
        // A mouse can drag it out of the window, where nobody would get it back from.
        Node.MoveLocalTo(new(place.X < room.Middle.X ? least.X : most.X, Math.Clamp(place.Y, least.Y, most.Y)), snapDuration).SetEase(snapEase);
    }
}
