using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// Moves a content that is larger than its view by dragging and with the wheel. It glides on when let go, and springs back
/// when pulled beyond its ends.
/// </summary>
public sealed class ScrollView : Component, IDragHandler, IWheelHandler
{
    private const float WheelStep = 120;

    /// <summary>What is left of the speed after a second of gliding.</summary>
    private const float Glide = 0.135f;

    /// <summary>How hard the ends pull back.</summary>
    private const float Spring = 18;

    /// <summary>Slower than this is standing.</summary>
    private const float Standing = 4;

    /// <summary>What glides faster is caught by a press, and not clicked on.</summary>
    private const float Caught = 200;

    private Vector2 grabbed;
    private Vector2 contentAtGrab;
    private Vector2 shownPosition;
    private Vector2 shownSize;
    private Vector2 leftOver;

    /// <summary>Raised when the content has moved or grown, by whatever means, with the normalised position.</summary>
    public event Action<Vector2>? Changed;

    public bool ScrollsHorizontally { get; set; }

    public bool ScrollsVertically { get; set; } = true;

    /// <summary>Off: the content stops hard at its ends.</summary>
    public bool IsElastic { get; set; } = true;

    public bool Glides { get; set; } = true;

    /// <summary>Usually hangs from the upper left corner of the view, with its pivot there.</summary>
    public Node? Content { get; set; }

    /// <summary>The rectangle in which the content is seen.</summary>
    public Node Viewport => Content?.Parent ?? Node;

    public Vector2 Velocity { get; set; }

    public bool IsDragged { get; private set; }

    /// <summary>0 to 1 from left to right and from bottom to top: a list begins at y 1.</summary>
    public Vector2 NormalisedPosition
    {
        get => new(HorizontalPosition, VerticalPosition);
        set
        {
            HorizontalPosition = value.X;
            VerticalPosition = value.Y;
        }
    }

    public float HorizontalPosition { get => GetPosition(0, whenAllIsSeen: 0); set => SetPosition(0, value); }

    public float VerticalPosition { get => GetPosition(1, whenAllIsSeen: 1); set => SetPosition(1, value); }

    private Vector2 Ways => new(ScrollsHorizontally ? 1 : 0, ScrollsVertically ? 1 : 0);

    public void Stop() => Velocity = Vector2.Zero;

    protected internal override void OnDisable()
    {
        IsDragged = false;
        Stop();
    }

    protected internal override void OnLateFrame()
    {
        if (Content is not { IsAlive: true }) return;
        var seconds = Engine.Current.Clock.UnscaledDeltaTime;
        if (IsDragged) MeasureSpeed(seconds);
        else Move(seconds);
        if (Content.LocalPosition == shownPosition && Content.Size == shownSize) return;
        (shownPosition, shownSize) = (Content.LocalPosition, Content.Size);
        Changed?.Invoke(NormalisedPosition);
    }

    void IDragHandler.OnDragPossible(PointerEvent pointer)
    {
        (pointer.IsDragging, pointer.Ways) = (Velocity.Length() > Caught, Ways);
        Stop();
    }

    void IDragHandler.OnDragBegin(PointerEvent pointer)
    {
        if (Content == null) return;
        IsDragged = true;
        grabbed = Viewport.ToLocal(pointer.Position);
        contentAtGrab = Content.LocalPosition;
    }

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        if (!IsDragged || Content == null) return;
        var way = Viewport.ToLocal(pointer.Position) - grabbed;
        Content.LocalPosition = contentAtGrab + way * Ways;
        for (var axis = 0; axis < 2; axis++)
        {
            var missing = Ways[axis] * MissingTo(axis);
            if (missing != 0) Shift(axis, IsElastic ? missing - Yield(missing, Viewport.Size[axis]) : missing);
        }
    }

    void IDragHandler.OnDragEnd(PointerEvent pointer) => IsDragged = false;

    void IWheelHandler.OnWheel(PointerEvent pointer)
    {
        if (Content == null) return;
        Stop();
        var axis = ScrollsVertically ? 1 : 0;
        var notches = axis == 1 ? -pointer.Wheel.Y : pointer.Wheel.X != 0 ? -pointer.Wheel.X : pointer.Wheel.Y;
        Shift(axis, notches * WheelStep);
        Shift(axis, MissingTo(axis));
    }

    private void MeasureSpeed(float seconds)
    {
        if (seconds <= 0) return;
        // Smoothed, so that a finger that rests before it lets go throws nothing.
        var speed = (Content!.LocalPosition - shownPosition) / seconds;
        Velocity = Vector2.Lerp(Velocity, speed, Math.Min(1, seconds * 10));
    }

    private void Move(float seconds)
    {
        for (var axis = 0; axis < 2; axis++)
        {
            if (Ways[axis] == 0) continue;
            var speed = Glides ? Velocity[axis] : 0;
            var missing = MissingTo(axis);
            if (missing != 0 && IsElastic)
            {
                // A spring without overshoot: its pull and the speed that is left decide together.
                var pull = speed - Spring * missing;
                var fade = MathF.Exp(-Spring * seconds);
                var beyond = (-missing + pull * seconds) * fade;
                speed = (speed - Spring * pull * seconds) * fade;
                var isThere = MathF.Abs(beyond) < 0.5f && MathF.Abs(speed) < Standing * Spring;
                Shift(axis, isThere ? missing : missing + beyond);
                if (isThere) speed = 0;
            }
            else
            {
                speed *= MathF.Pow(Glide, seconds);
                if (MathF.Abs(speed) < Standing) speed = 0;
                Shift(axis, TakeWholePixels(axis, speed * seconds));
                if (!IsElastic) Shift(axis, MissingTo(axis));
            }
            Velocity = axis == 0 ? Velocity with { X = speed } : Velocity with { Y = speed };
        }
    }

    /// <summary>Whole pixels keep what glides sharp; the rest of the way is kept for the next frames.</summary>
    private float TakeWholePixels(int axis, float way)
    {
        var scale = Engine.Current.Scaler.PixelsPerUnit;
        way += leftOver[axis];
        var taken = MathF.Round(way * scale) / scale;
        leftOver = axis == 0 ? leftOver with { X = way - taken } : leftOver with { Y = way - taken };
        return taken;
    }

    private void Shift(int axis, float by)
    {
        if (by == 0) return;
        var position = Content!.LocalPosition;
        Content.LocalPosition = axis == 0 ? position with { X = position.X + by } : position with { Y = position.Y + by };
    }

    private (float Start, float Size) SpanOfContent(int axis)
    {
        var rect = Content!.Rect;
        return (Content.LocalPosition[axis] + rect.Min[axis] * Content.Scale[axis], rect.Size[axis] * Content.Scale[axis]);
    }

    /// <summary>How far the content has to move so that its ends do not leave the view's; content that is all seen rests at its pivot's side.</summary>
    private float MissingTo(int axis)
    {
        var (start, size) = SpanOfContent(axis);
        var (viewStart, viewSize) = (Viewport.Rect.Min[axis], Viewport.Size[axis]);
        if (size <= viewSize) return viewStart + (viewSize - size) * Content!.Pivot[axis] - start;
        if (start > viewStart) return viewStart - start;
        return Math.Max(0, viewStart + viewSize - (start + size));
    }

    private float GetPosition(int axis, float whenAllIsSeen)
    {
        if (Content == null) return whenAllIsSeen;
        var (start, size) = SpanOfContent(axis);
        var hidden = size - Viewport.Size[axis];
        return hidden <= 0 ? whenAllIsSeen : (Viewport.Rect.Min[axis] - start) / hidden;
    }

    private void SetPosition(int axis, float position)
    {
        if (Content == null) return;
        var (start, size) = SpanOfContent(axis);
        var hidden = size - Viewport.Size[axis];
        Velocity = axis == 0 ? Velocity with { X = 0 } : Velocity with { Y = 0 };
        if (hidden > 0) Shift(axis, Viewport.Rect.Min[axis] - position * hidden - start);
    }

    /// <summary>How far a pull beyond the end is followed: less and less.</summary>
    private static float Yield(float missing, float viewSize) =>
        (1 - 1 / (MathF.Abs(missing) * 0.55f / Math.Max(1, viewSize) + 1)) * viewSize * MathF.Sign(missing);
}
