namespace Cardwise.Boards;

/// <summary>All shapes that the figures give: each in its sizes and in the reliefs that suit it.</summary>
internal static class Gallery
{
    private const int MostRows = 11;
    private const int WideGap = 140;
    private const int Touching = 128;
    private const int RowStep = 112;
    private const int ReliefsPerRun = 3;
    private const int GoodLayers = 5;
    private const int GoodOpen = 12;
    private const int TinyShape = 9;

    public static List<Shape> Build() =>
    [
        .. FigureFile.ReadAll().AsParallel().AsOrdered().SelectMany(Sizes).SelectMany(Reliefs),
        .. Curves.All().Where(s => ShapeRules.Problem(s) == null && CanBePlayed(s)),
    ];

    private static IEnumerable<Figure> Sizes(Figure figure)
    {
        var last = 0;
        for (var times = 0; times < 4; times++)
        {
            var size = figure.Stretched(times);
            if (size.Rows > MostRows || size.Rows == last)
                yield break;
            last = size.Rows;
            yield return size;
        }
    }

    private static IEnumerable<Shape> Reliefs(Figure figure)
    {
        var step = figure.FittingRowStep(RowStep);
        var gap = figure.Columns <= 15 ? WideGap : Touching;
        return Relief.All(figure.Rows).Select(relief => figure.Lay(relief, gap, step)).Where(s => ShapeRules.Problem(s) == null)
            .GroupBy(s => s.Run).SelectMany(Choose);
    }

    /// <summary>The best reliefs of one run that differ from each other.</summary>
    private static List<Shape> Choose(IEnumerable<Shape> shapes)
    {
        var chosen = new List<Shape>();
        foreach (var shape in shapes.OrderBy(s => Math.Abs(s.Layers - GoodLayers) + Math.Abs(s.Open - GoodOpen) / 3.0))
        {
            if (chosen.Count < ReliefsPerRun && chosen.TrueForAll(other => Differ(shape, other)) && CanBePlayed(shape))
                chosen.Add(shape);
        }

        return chosen;
    }

    /// <summary>Two reliefs of a figure look different when a good part of their open cards does.</summary>
    private static bool Differ(Shape one, Shape two)
    {
        var (a, b) = (OpenPlaces(one), OpenPlaces(two));
        return a.Intersect(b).Count() < 0.67 * Math.Min(a.Count, b.Count);
    }

    private static HashSet<(int, int)> OpenPlaces(Shape shape) =>
        [.. shape.Spots.Where((_, i) => shape.Above[i].Length == 0).Select(s => (s.X, s.Y))];

    /// <summary>Whether words of ordinary length lead to the end.</summary>
    private static bool CanBePlayed(Shape shape)
    {
        if (shape.Spots.Length < TinyShape)
            return true;
        var random = new Random(1);
        return Enumerable.Range(0, 12).Count(_ =>
            Course.Find(shape, Enumerable.Range(0, shape.Spots.Length), new StepLengths(), [], [], random) != null) >= 4;
    }
}
