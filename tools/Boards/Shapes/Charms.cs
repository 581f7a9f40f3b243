namespace Cardwise.Boards;

/// <summary>
/// Finds places for cards that cover no other, so that they may stay to the end: beside or inside a figure, in mirrored pairs or one on the
/// middle axis, and where it has no room, at its bottom.
/// </summary>
internal static class Charms
{
    private const int StepX = 64;
    private const int StepY = 24;
    private const int MaxX = 512;
    private const int MaxY = 408;
    private const int Most = 5;

    /// <summary>For how many such cards the shape has room beside it, up to a handful.</summary>
    public static int Room(Shape shape) => Enumerable.Range(1, Most).TakeWhile(count => Add(shape, count) != null).Count();

    /// <summary>The shape with room for so many cards, and their indices; null when it has none.</summary>
    public static (Shape Shape, List<int> Cards)? Place(Shape shape, int count) => Add(shape, count) ?? Bury(shape, count);

    /// <summary>Takes cards at the bottom, those first that come free early.</summary>
    private static (Shape, List<int>)? Bury(Shape shape, int count)
    {
        var cards = Enumerable.Range(0, shape.Spots.Length).Where(card => shape.Below[card].Length == 0).OrderBy(card => shape.Above[card].Length)
            .ThenByDescending(card => Math.Abs(shape.Spots[card].X)).ThenBy(card => shape.Spots[card].Y).Take(count).ToList();
        return cards.Count == count ? (shape, cards) : null;
    }

    private static (Shape Shape, List<int> Cards)? Add(Shape shape, int count)
    {
        var spots = shape.Spots.ToList();
        var added = new List<Spot>();
        while (added.Count < count)
        {
            var places = count - added.Count == 1 ? Middle().Concat(Pairs()) : Pairs();
            var free = places.Where(p => p.All(s => !spots.Exists(s.Meets)) && added.Count + p.Length <= count).ToList();
            if (free.Count == 0)
                return null;
            var best = free.MaxBy(p => Fit(p[0], spots));
            added.AddRange(best!);
            spots.AddRange(best!);
        }

        var whole = new Shape(shape.Figure, shape.Variant, shape.Run, spots);
        return (whole, [.. added.Select(a => Array.IndexOf(whole.Spots, a))]);
    }

    private static IEnumerable<Spot[]> Middle() => Heights().Select(y => (Spot[])[new Spot(1, 0, y)]);

    private static IEnumerable<Spot[]> Pairs() =>
        from y in Heights()
        from step in Enumerable.Range(1, MaxX / StepX)
        select (Spot[])[new Spot(1, -step * StepX, y), new Spot(1, step * StepX, y)];

    private static IEnumerable<int> Heights() => Enumerable.Range(-MaxY / StepY, 2 * MaxY / StepY + 1).Select(i => i * StepY);

    /// <summary>A place is good when it touches the figure neither closely nor from afar, and high up.</summary>
    private static double Fit(Spot place, List<Spot> spots)
    {
        var gap = spots.Min(s => Math.Max(Math.Abs(s.X - place.X) / 126.0, Math.Abs(s.Y - place.Y) / 170.0));
        return place.Y / 2000.0 - Math.Abs(gap - 1.15);
    }
}
