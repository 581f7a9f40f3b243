namespace Cardwise.Host;

/// <summary>
/// Tells when a frame would look just like the ones before, so that it need not be drawn: while the player thinks, the
/// machine rests.
/// </summary>
public sealed class FrameWatch
{
    /// <summary>What has come to rest is drawn sharper in its next frames.</summary>
    private const int FramesToSettle = 3;

    private ulong last;
    private int alike;

    public bool IsStill(DrawOrder order)
    {
        var hash = new LooksHash();
        hash.Add(order.Root.Width);
        hash.Add(order.Root.Height);
        DrawScope? scope = null;
        foreach (var item in order.Items)
        {
            if (item.Graphic.Node.Layer == Node.UnseenLayer) continue;
            if (item.Scope != scope)
            {
                scope = item.Scope;
                Add(ref hash, scope);
            }
            if (scope.Alpha <= 0) continue;
            hash.Add(item.Graphic);
            hash.Add(item.Graphic.Node.ToWorld);
            hash.Add(item.Graphic.Node.Width);
            hash.Add(item.Graphic.Node.Height);
            item.Graphic.AddLooks(ref hash);
        }

        alike = hash.Value == last ? alike + 1 : 0;
        last = hash.Value;
        return alike >= FramesToSettle;
    }

    /// <summary>The window has lost what was drawn.</summary>
    public void Forget() => alike = 0;

    private static void Add(ref LooksHash hash, DrawScope scope)
    {
        hash.Add(scope.Alpha);
        for (var clip = scope.Clip; clip != null; clip = clip.Parent?.Clip)
        {
            hash.Add(clip.Mask!.Node.ToWorld);
            hash.Add(clip.Mask.Node.Width);
            hash.Add(clip.Mask.Node.Height);
            hash.Add(clip.Mask.Radius);
        }
    }
}
