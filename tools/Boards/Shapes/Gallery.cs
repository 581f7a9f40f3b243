namespace Cardwise.Boards;

/// <summary>All shapes that the figures give: each in its sizes and in the reliefs that suit it.</summary>
static class Gallery
{
    const int MostRows = 11;
    const int WideGap = 140;
    const int Touching = 128;
    const int RowStep = 112;
    const int ReliefsPerSize = 6;
    const int TinyShape = 9;

    public static List<Shape> Build(string folder) =>
        [.. FigureFile.ReadAll(folder).AsParallel().AsOrdered().SelectMany(Sizes).SelectMany(Reliefs)];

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
        var chosen = new List<Shape>();
        var good = Relief.Valleys(figure.Rows)
            .Select(v => figure.Lay($"{figure.Rows}:{string.Join('-', v)}", gap, step, (row, _) => Relief.Height(row, v)))
            .Where(s => ShapeRules.Problem(s) == null && CanBePlayed(s))
            .OrderBy(s => s.Variant.Length).ThenBy(s => Math.Abs(s.Open - 9)).ToList();
        foreach (var shape in good)
        {
            if (chosen.Count < ReliefsPerSize && chosen.TrueForAll(other => Differ(shape, other)))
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
