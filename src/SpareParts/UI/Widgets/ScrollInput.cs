/*
 * Compares where the pointer was pressed with where the drag ends, and reports the direction to
 * endDragAction once, at that end.
 */
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Tells where a swipe went: 0 to the right, 1 to the left, 2 neither.</summary>
public sealed class ScrollInput : Component, IDragHandler
{
    private const float ShortestSwipe = 10;

    private Vector2 start;

    public Action<int>? endDragAction { get; set; }

    void IDragHandler.OnDragBegin(PointerEvent pointer) => start = pointer.PressPosition;

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
    }

    void IDragHandler.OnDragEnd(PointerEvent pointer)
    {
        var way = pointer.Position - start;
        // Both comparisons are strict: (12, 5) gives 0, (-12, 5) gives 1, (12, 12) gives 2.
        var isSideways = MathF.Abs(way.X) > ShortestSwipe && MathF.Abs(way.X) > MathF.Abs(way.Y);
        endDragAction?.Invoke(!isSideways ? 2 : way.X > 0 ? 0 : 1);
    }
}
