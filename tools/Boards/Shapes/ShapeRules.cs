namespace Cardwise.Boards;

/// <summary>What every figure has to keep so that it reads well and can be played.</summary>
internal static class ShapeRules
{
    private const int MaxX = 520;
    private const int MaxY = 412;
    private const int TinyShape = 12;
    private const int SmallShape = 24;
    private const int LargeShape = 36;
    private const double MinVisible = 0.18;

    /// <summary>The first broken rule, or null for a good shape.</summary>
    public static string? Problem(Shape shape)
    {
        var spots = shape.Spots;
        if (spots.Any(s => Math.Abs(s.X) > MaxX || Math.Abs(s.Y) > MaxY))
            return "outside the board";
        if (spots.Select(s => s.Layer).Distinct().Count() != shape.Layers)
            return "a layer is empty";
        for (var i = 0; i < spots.Length; i++)
        {
            for (var j = i + 1; j < spots.Length; j++)
            {
                if (spots[i].Layer == spots[j].Layer && spots[i].Meets(spots[j]))
                    return $"{spots[i]} clashes with {spots[j]}";
            }
        }

        if (!IsMirrored(shape))
            return "crooked";
        if (spots.Length > TinyShape && (shape.Open < (spots.Length < SmallShape ? 5 : 6) || shape.Open > 18))
            return $"{shape.Open} open cards";
        if (spots.Where((_, i) => shape.Above[i].Length == 0).GroupBy(s => s.Y).Any(row => row.Count() > 9))
            return "more than nine open cards in a row";
        if (IsDull(shape))
            return "the open cards draw nothing";
        for (var i = 0; i < spots.Length; i++)
        {
            if (Visible(shape, i) < MinVisible)
                return $"{spots[i]} is hidden";
        }

        return null;
    }

    /// <summary>A large figure needs open cards in several rows, a mere block most of all.</summary>
    private static bool IsDull(Shape shape)
    {
        var rows = shape.Spots.GroupBy(s => s.Y).ToList();
        var openRows = shape.Spots.Where((_, i) => shape.Above[i].Length == 0).DistinctBy(s => s.Y).Count();
        var isBlock = shape.Spots.Length > 0.87 * rows.Count * rows.Max(r => r.Count());
        return shape.Spots.Length > LargeShape && openRows < (isBlock ? 3 : 2);
    }

    private static bool IsMirrored(Shape shape) => shape.Spots.All(s => shape.Spots.Contains(s with { X = -s.X }));

    /// <summary>The share of a card's face that no other card hides, on a grid of sample points.</summary>
    private static double Visible(Shape shape, int card)
    {
        const int Columns = 11;
        const int Rows = 11;
        var spot = shape.Spots[card];
        var seen = 0;
        for (var column = 0; column < Columns; column++)
        {
            for (var row = 0; row < Rows; row++)
            {
                var x = spot.X - 58 + column * 11.6;
                var y = spot.Y - 80 + row * 16;
                if (!shape.Above[card].Any(i => Math.Abs(shape.Spots[i].X - x) < 63 && Math.Abs(shape.Spots[i].Y - y) < 85))
                    seen++;
            }
        }

        return seen / (double)(Columns * Rows);
    }
}
