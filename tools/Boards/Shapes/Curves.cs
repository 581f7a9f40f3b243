namespace Cardwise.Boards;

/// <summary>Figures that are drawn with a compass and not on a grid.</summary>
static class Curves
{
    public static IEnumerable<Shape> All() => Wreaths().Concat(Rainbows()).Concat(Suns()).Concat(Petals());

    /// <summary>Two rings, one in the other, with a few cards in the middle.</summary>
    static IEnumerable<Shape> Wreaths() =>
        from outer in (int[])[18, 20, 22, 24, 26]
        from inner in (int[])[0, 8, 10, 12, 14]
        from middle in (int[])[0, 1, 2]
        select Make("wreath", $"{outer}-{inner}-{middle}", [.. Ring(outer, 452, 350, 0), .. Ring(inner, 250, 170, 1), .. Row(middle, 0, 0, 4)]);

    /// <summary>Arches over each other, every one lying on the one outside it.</summary>
    static IEnumerable<Shape> Rainbows() =>
        from arches in (int[])[3, 4]
        from cloud in (int[])[2, 3]
        select Make("rainbow", $"{arches}-{cloud}",
        [
            .. Enumerable.Range(0, arches).SelectMany(a => Arch(13 - 2 * a, 450 - 104 * a, 640 - 112 * a, a % 3)),
            .. Row(cloud, -330, -396, 3), .. Row(cloud, 330, -396, 3),
        ]);

    /// <summary>Rays that sink away from the middle.</summary>
    static IEnumerable<Shape> Suns() =>
        from rays in (int[])[6, 8, 10, 12]
        from cards in (int[])[2, 3, 4]
        from heart in (int[])[1, 3]
        select Make("sunburst", $"{rays}-{cards}-{heart}",
            [.. Row(heart, 0, 0, 9), .. Enumerable.Range(1, cards).SelectMany(c => Ring(rays, 130 + 88 * c, 96 + 78 * c, 8 - c, false))]);

    /// <summary>Small rings around one in the middle.</summary>
    static IEnumerable<Shape> Petals() =>
        from cards in (int[])[6, 8]
        from centre in (int[])[1, 4, 6]
        select Make("blossom", $"{cards}-{centre}",
        [
            .. from side in (int[])[-1, 1]
               from up in (int[])[-1, 1]
               from p in Ring(cards, 150, 110, 0)
               select (side * (p.X + 330), up * (p.Y + 240), p.Height),
            .. centre == 1 ? Row(1, 0, 0, 5) : Ring(centre, 100, 80, 4),
        ]);

    static Shape Make(string name, string variant, IEnumerable<(int X, int Y, double Height)> places) =>
        new(name, variant, Run.Rings, Layering.Stack(places));

    /// <summary>Cards on an ellipse, with one at its top; every second one lies on its neighbours.</summary>
    static IEnumerable<(int X, int Y, double Height)> Ring(int cards, int radiusX, int radiusY, double height, bool inTurn = true) =>
        from i in Enumerable.Range(0, cards)
        let angle = 2 * Math.PI * Math.Min(i, cards - i) / cards
        let side = 2 * i > cards ? -1 : 1
        select (side * (int)Math.Round(radiusX * Math.Sin(angle)), (int)Math.Round(radiusY * Math.Cos(angle)), height + (inTurn ? i % 2 * 0.5 : 0));

    /// <summary>The upper half of an ellipse that stands on the lower edge.</summary>
    static IEnumerable<(int X, int Y, double Height)> Arch(int cards, int radiusX, int radiusY, double height) =>
        from i in Enumerable.Range(0, cards)
        let fromMiddle = i - (cards - 1) / 2.0
        let angle = Math.PI * Math.Abs(fromMiddle) / (cards - 1)
        select (Math.Sign(fromMiddle) * (int)Math.Round(radiusX * Math.Sin(angle)), (int)Math.Round(radiusY * Math.Cos(angle)) - 280, height + (Math.Abs(fromMiddle) % 2 == 0 ? 0.5 : 0));

    static IEnumerable<(int X, int Y, double Height)> Row(int cards, int x, int y, double height) =>
        Enumerable.Range(0, cards).Select(i => (x + 64 * (2 * i - cards + 1), y, height));
}
