namespace Cardwise.Boards;

/// <summary>Figures that are drawn with a compass and not on a grid.</summary>
internal static class Curves
{
    public static IEnumerable<Shape> All() => Wreaths().Concat(Rainbows()).Concat(Suns()).Concat(Blossoms());

    /// <summary>Two rings, one in the other, with a few cards in the middle.</summary>
    private static IEnumerable<Shape> Wreaths() =>
        from outer in (int[])[18, 20, 22, 24, 26]
        from inner in (int[])[0, 8, 10, 12, 14]
        from middle in (int[])[0, 1, 2]
        let cards = Ring(outer, 452, 350, 0).Concat(Ring(inner, 250, 170, 1)).Concat(Row(middle, 0, 0, 4))
        select Make("wreath", $"{outer}-{inner}-{middle}", cards);

    /// <summary>Arches over each other, every one lying on the one outside it, between two clouds.</summary>
    private static IEnumerable<Shape> Rainbows() =>
        from arches in (int[])[3, 4]
        from cloud in (int[])[2, 3]
        let colours = Enumerable.Range(0, arches).SelectMany(a => Arch(13 - 2 * a, 450 - 104 * a, 640 - 112 * a, a % 3))
        select Make("rainbow", $"{arches}-{cloud}", [.. colours, .. Row(cloud, -330, -396, 3), .. Row(cloud, 330, -396, 3)]);

    /// <summary>Rays that sink away from the middle.</summary>
    private static IEnumerable<Shape> Suns() =>
        from rays in (int[])[6, 8, 10, 12]
        from length in (int[])[2, 3, 4]
        from heart in (int[])[1, 3]
        let light = Enumerable.Range(1, length).SelectMany(c => Ring(rays, 130 + 88 * c, 96 + 78 * c, 8 - c, isWoven: false))
        select Make("sunburst", $"{rays}-{length}-{heart}", [.. Row(heart, 0, 0, 9), .. light]);

    /// <summary>A small ring in each corner around a heart.</summary>
    private static IEnumerable<Shape> Blossoms() =>
        from petals in (int[])[6, 8]
        from heart in (int[])[1, 4, 6]
        let corners = from side in (int[])[-1, 1]
                      from up in (int[])[-1, 1]
                      from p in Ring(petals, 150, 110, 0)
                      select new Place(side * (p.X + 330), up * (p.Y + 240), p.Height)
        select Make("blossom", $"{petals}-{heart}", corners.Concat(heart == 1 ? Row(1, 0, 0, 5) : Ring(heart, 100, 80, 4)));

    private static Shape Make(string name, string variant, IEnumerable<Place> places) =>
        new(name, variant, Run.Rings, Layering.Stack(places));

    /// <summary>Cards on an ellipse, with one at its top.</summary>
    /// <param name="isWoven">Every second card lies on its neighbours.</param>
    private static IEnumerable<Place> Ring(int cards, int radiusX, int radiusY, double height, bool isWoven = true) =>
        from i in Enumerable.Range(0, cards)
        let angle = 2 * Math.PI * Math.Min(i, cards - i) / cards
        let side = 2 * i > cards ? -1 : 1
        select OnEllipse(side, angle, radiusX, radiusY, height + (isWoven ? i % 2 * 0.5 : 0));

    /// <summary>The upper half of an ellipse that stands on the lower edge.</summary>
    private static IEnumerable<Place> Arch(int cards, int radiusX, int radiusY, double height) =>
        from i in Enumerable.Range(0, cards)
        let fromMiddle = i - cards / 2
        let angle = Math.PI * Math.Abs(fromMiddle) / (cards - 1)
        let card = OnEllipse(Math.Sign(fromMiddle), angle, radiusX, radiusY, height + (fromMiddle % 2 == 0 ? 0.5 : 0))
        select card with { Y = card.Y - 280 };

    private static Place OnEllipse(int side, double angle, int radiusX, int radiusY, double height) =>
        new(side * (int)Math.Round(radiusX * Math.Sin(angle)), (int)Math.Round(radiusY * Math.Cos(angle)), height);

    private static IEnumerable<Place> Row(int cards, int x, int y, double height) =>
        Enumerable.Range(0, cards).Select(i => new Place(x + 64 * (2 * i - cards + 1), y, height));
}
