using Cardwise.Host;
using SkiaSharp;

namespace MainGame;

/// <summary>
/// Paints lands beside the game, one at a time, so that nothing on the screen has to wait for them. The latest ones are kept.
/// </summary>
public static class LandPictures
{
    /// <summary>Room for fifty small pictures, or for three of a whole screen.</summary>
    private const long MostBytes = 24 << 20;

    private static readonly List<(LandWish Wish, SKImage Image)> Painted = [];
    private static readonly Easel<LandWish> Easel = new(wish => wish.Paint());

    /// <summary>Paints while the caller waits, for pictures of screens that are taken without a player.</summary>
    public static bool IsImpatient { get; set; }

    /// <summary>The picture, or null while it is not there. Whoever still wants it asks again in the next frame.</summary>
    internal static SKImage? Get(LandWish wish)
    {
        if (Easel.Take() is var (done, pixels)) Keep(done, pixels);
        if (Painted.FindIndex(entry => entry.Wish == wish) is >= 0 and var place)
        {
            var found = Painted[place];
            Painted.RemoveAt(place);
            Painted.Add(found);
            return found.Image;
        }
        if (IsImpatient) return Keep(wish, wish.Paint());
        Easel.TryBegin(wish);
        return null;
    }

    private static SKImage Keep(LandWish wish, SKImage image)
    {
        Painted.Add((wish, image));
        // Those that go may still be on the screen, so they are left to the collector.
        while (Painted.Count > 1 && Painted.Sum(entry => entry.Image.Info.BytesSize64) > MostBytes) Painted.RemoveAt(0);
        return image;
    }
}
