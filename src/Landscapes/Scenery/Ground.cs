using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>What lies on the ground: roads, grass and flowers.</summary>
internal static class Ground
{
    /// <summary>
    /// A road that comes over an edge and bends on its way to the viewer. It goes on where the road on the ground behind that edge ends.
    /// </summary>
    public static void Road(Land land, Edge edge, double farX, double nearX, double nearY, double width, Tone road)
    {
        var half = width * .5;
        if (land.Road?.Meet(edge) is { } behind) (farX, half) = behind;
        var (tone, farY) = (land.Light.Tinted(road), edge.At(farX) + 2);
        land.Road = new(new(farX, farY), new(nearX, nearY), half, width);
        land.Sketch.Fill(
            land.Road.Outline, Gradient.Down(farY, nearY, new(0, Mix(tone, land.Hour.Lit, .3)), new(1, Mix(tone, land.Hour.Shade, .14))), .9);
    }

    /// <summary>Grass below an edge, with flowers where the land has any.</summary>
    public static void Grass(Land land, Edge edge, double reach, Tone tone, int nearness)
    {
        for (var i = 0; i < 26; i++)
        {
            var x = land.Random.Next() * land.Width;
            var y = edge.At(x) + 18 + land.Random.Next() * reach;
            var size = 5 + land.Random.Next() * 5 + nearness * 4;
            Tuft(land, x, y, size, tone, 2 + nearness, .4);
            if (i % 2 == 1) Flower(land, x + size, y - size, 3 + nearness * 2);
        }
    }

    public static void Tuft(Land land, double x, double y, double size, Tone tone, double width, double opacity) => land.Sketch.Stroke(
        $"M{x - size} {y - size * .7}L{x - size * .3} {y}M{x} {y - size * 1.2}V{y}M{x + size} {y - size * .7}L{x + size * .3} {y}",
        tone, width, opacity);

    public static void Flower(Land land, double x, double y, double radius)
    {
        if (land.Theme.Petal is { } petal) land.Sketch.Circle(x, y, radius, land.Light.Tinted(petal), .95);
    }
}
