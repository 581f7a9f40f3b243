using SkiaSharp;

namespace Cardwise.Host;

/// <summary>The game's font in its weights, from <c>content/fonts</c>.</summary>
internal static class Fonts
{
    private static readonly Dictionary<FontWeight, FontFace> Faces = [];

    /// <summary>
    /// Loads the fonts on another thread. The drawing library looks at every font of the machine before it takes the first one,
    /// and other parts of the start need not wait for that.
    /// </summary>
    public static void Prepare() => Task.Run(() => (Get(FontWeight.ExtraBold), Get(FontWeight.Black)));

    public static FontFace Get(FontWeight weight)
    {
        lock (Faces)
        {
            if (Faces.TryGetValue(weight, out var face)) return face;
            return Faces[weight] = new(Load(weight));
        }
    }

    private static SKTypeface Load(FontWeight weight)
    {
        var family = weight == FontWeight.Regular ? "debug" : "nunito";
        var path = PackageFolder.Combine($"fonts/{family}-{weight.ToString().ToLowerInvariant()}.ttf");
        var typeface = File.Exists(path) ? SKTypeface.FromFile(path) : null;
        if (typeface != null) return typeface;
        HostLog.Error($"{path} is missing or no font; texts look plain.");
        return SKTypeface.Default;
    }
}
