namespace Cardwise.Boards;

/// <summary>All shapes that the figures give: each in its sizes and in the reliefs that suit it.</summary>
static class Gallery
{
    const int MostRows = 11;
    const int WideGap = 140;
    const int Touching = 128;
    const int RowStep = 112;
    const int ReliefsPerRun = 3;
    const int GoodLayers = 5;
    const int GoodOpen = 12;
    const int TinyShape = 9;

    public static List<Shape> Build(string folder) =>
    [
        .. FigureFile.ReadAll(folder).AsParallel().AsOrdered().SelectMany(Sizes).SelectMany(Reliefs),
        .. Curves.All().Where(s => ShapeRules.Problem(s) == null && CanBePlayed(s)),
    ];

    static IEnumerable<Figure> Sizes(Figure figure)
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

    static IEnumerable<Shape> Reliefs(Figure figure)
    {
        var step = figure.FittingRowStep(RowStep);
        var gap = figure.Columns <= 15 ? WideGap : Touching;
        var good = Relief.All(figure.Rows).Select(r => figure.Lay(r, gap, step)).Where(s => ShapeRules.Problem(s) == null).ToList();
        return good.GroupBy(s => s.Run).SelectMany(Choose);
    }

    /// <summary>The best reliefs of one run that differ from each other.</summary>
    static List<Shape> Choose(IEnumerable<Shape> shapes)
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
    static bool Differ(Shape one, Shape two)
    {
        var (a, b) = (OpenPlaces(one), OpenPlaces(two));
        return a.Intersect(b).Count() < 0.67 * Math.Min(a.Count, b.Count);
    }

    static HashSet<(int, int)> OpenPlaces(Shape shape) =>
        [.. shape.Spots.Where((_, i) => shape.Above[i].Length == 0).Select(s => (s.X, s.Y))];

    /// <summary>Whether words of ordinary length lead to the end.</summary>
    static bool CanBePlayed(Shape shape)
    {
        if (shape.Spots.Length < TinyShape)
            return true;
        var random = new Random(1);
        return Enumerable.Range(0, 12).Count(_ =>
            Course.Find(shape, Enumerable.Range(0, shape.Spots.Length), new StepLengths(), [], [], random) != null) >= 4;
    }
}
