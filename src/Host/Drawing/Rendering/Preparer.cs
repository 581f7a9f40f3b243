using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Asks for the pictures of all that has come into the drawing order. Those of a group that is yet to fade in are painted beside
/// the game's thread, and the group stays unseen until all are there: so a screen opens without a long frame.
/// </summary>
internal sealed class Preparer(PictureCache cache)
{
    private const float Faint = 0.75f;

    private readonly HashSet<Group> waiting = [];
    private FrameView view;
    private DrawItem item;

    public void Run(ReadOnlySpan<DrawItem> items, FrameView frame, Action<Graphic> prepare)
    {
        view = frame;
        foreach (var next in items)
        {
            item = next;
            if (item.Graphic.Node.Layer != Node.UnseenLayer && (item.Scope.Alpha > 0 || !cache.Waits)) prepare(item.Graphic);
        }
        item = default;
        cache.PaintAsked();
    }

    /// <summary>For the graphic whose turn it is. Only its own alpha makes a picture faint: what fades in together has to be there together.</summary>
    public void Ask(ref PictureSlot slot, Picture picture, float alpha)
    {
        if (slot.Picture == picture || picture.Plain != null) return;
        var matrix = view.MatrixOf(item.Graphic.Node);
        var scale = Painter.ScaleOf(matrix);
        var unseen = FindUnseenGroup(item.Scope);
        // What has no size yet on a screen that is coming in is likely to pop up there.
        var isNeeded = scale < Painter.SmallestScale ? unseen != null : matrix.MapRect(picture.Bounds).IntersectsWith(SKRect.Create(view.Pixels));
        if (!isNeeded) return;
        if (slot.Prepared.Picture == picture && !cache.Waits) scale = slot.Prepared.Scale;
        else scale = Painter.GetScaleToKeep(scale, Painter.ScaleOf(view.FromWorld.ToSkia()), rests: cache.Waits || (scale > 0 && slot.Scale == scale));
        slot.Prepared = (picture, scale);
        var urgency = alpha < Faint ? Urgency.Whenever : unseen != null ? Urgency.BeforeFadingIn : Urgency.Now;
        if (cache.Ask(picture, scale, urgency) && urgency == Urgency.BeforeFadingIn && waiting.Add(unseen!)) unseen!.IsHeldBack = true;
    }

    /// <summary>Whether it lies in a group that waits for its pictures.</summary>
    public bool HoldsBack(DrawScope scope) => waiting.Count > 0 && FindWaitingGroup(scope) != null;

    public void LetAllIn()
    {
        foreach (var group in waiting) group.IsHeldBack = false;
        waiting.Clear();
    }

    private Group? FindUnseenGroup(DrawScope scope)
    {
        if (FindWaitingGroup(scope) is { } group) return group;
        if (scope.Alpha > 0) return null;
        for (var above = scope; above != null; above = above.Parent)
            if (above.Group is { Alpha: <= 0 }) return above.Group;
        return null;
    }

    private Group? FindWaitingGroup(DrawScope? scope)
    {
        for (; scope != null; scope = scope.Parent)
            if (scope.Group != null && waiting.Contains(scope.Group)) return scope.Group;
        return null;
    }
}
