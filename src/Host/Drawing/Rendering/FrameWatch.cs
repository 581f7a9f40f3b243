using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Tells where a frame looks different from the one before, so that no more is drawn: while the player thinks, the machine rests.
/// </summary>
public sealed class FrameWatch
{
    /// <summary>What has come to rest is drawn sharper in its next frames.</summary>
    private const int FramesToSettle = 3;

    /// <summary>Pixels around a picture that its smooth rim and its step onto whole pixels may reach.</summary>
    private const int Rim = 3;

    private readonly Dictionary<Graphic, Seen> seen = [];
    private FrameView view;
    private bool isLost = true;
    private int frame;

    /// <summary>What the last <see cref="Look"/> has found.</summary>
    public Patches Changed { get; } = new();

    /// <summary>How many graphics the last <see cref="Look"/> saw that the one before did not.</summary>
    public int Arrivals { get; private set; }

    public void Look(DrawOrder order, SKSizeI pixels)
    {
        Changed.Clear();
        Arrivals = 0;
        if (FrameView.Of(order.Root, pixels) is not { } now) return;
        if (now != view) seen.Clear();
        if (now != view || isLost) Changed.Add(SKRectI.Create(pixels));
        (view, isLost) = (now, false);
        frame++;
        var items = order.Items;
        if (LookAt(items[view.FindGround(items)..]) < seen.Count) DropGone();
    }

    /// <summary>All of the next frame is to be drawn.</summary>
    public void Forget() => isLost = true;

    private static LooksHash HashOf(DrawScope scope)
    {
        var hash = new LooksHash();
        hash.Add(scope.Alpha);
        for (var clip = scope.Clip; clip != null; clip = clip.Parent?.Clip)
        {
            hash.Add(clip.Mask!.Node);
            hash.Add(clip.Mask.Radius);
        }
        return hash;
    }

    /// <summary>Returns how many of the graphics are shown.</summary>
    private int LookAt(ReadOnlySpan<DrawItem> items)
    {
        var (shown, highestRank) = (0, 0);
        DrawScope? scope = null;
        var (scopeHash, isFadedOut) = (new LooksHash(), false);
        foreach (var item in items)
        {
            var graphic = item.Graphic;
            if (item.Scope != scope) (scope, scopeHash, isFadedOut) = (item.Scope, HashOf(item.Scope), item.Scope.Alpha <= 0);
            if (isFadedOut || graphic.Node.Layer == Node.UnseenLayer) continue;
            var hash = scopeHash;
            hash.Add(graphic.Node);
            graphic.AddLooks(ref hash);

            var isNew = !seen.TryGetValue(graphic, out var last);
            if (isNew) Arrivals++;
            // Of two that have changed places in the order, this finds the one that now lies above.
            var hasRisen = last.Rank < highestRank;
            highestRank = Math.Max(highestRank, last.Rank);
            if (isNew || hasRisen || last.Looks != hash.Value)
            {
                Changed.Add(last.Place);
                last = new(hash.Value, PlaceOf(item), ChangedIn: frame);
            }
            if (frame - last.ChangedIn < FramesToSettle) Changed.Add(last.Place);
            seen[graphic] = last with { Rank = ++shown, SeenIn = frame };
        }
        return shown;
    }

    private void DropGone()
    {
        foreach (var (graphic, last) in seen)
        {
            if (last.SeenIn == frame) continue;
            Changed.Add(last.Place);
            seen.Remove(graphic);
        }
    }

    private SKRectI PlaceOf(DrawItem item)
    {
        var place = item.Graphic.GetPlace(view);
        for (var clip = item.Scope.Clip; clip != null; clip = clip.Parent?.Clip) place.Intersect(view.PlaceOf(clip.Mask!.Node));
        if (!(place.Width > 0 && place.Height > 0)) return SKRectI.Empty;
        place.Inflate(Rim, Rim);
        return SKRectI.Ceiling(SKRect.Intersect(place, SKRect.Create(view.Pixels)), outwards: true);
    }

    /// <param name="Rank">Counts the shown graphics from the lowest.</param>
    private readonly record struct Seen(ulong Looks, SKRectI Place, int ChangedIn, int Rank = 0, int SeenIn = 0);
}
