namespace Cardwise.Boards;

/// <summary>Finds places beside or inside a figure for cards that lie free: mirrored pairs, or one on the middle axis.</summary>
internal static class Charms
{
    private const int StepX = 64;
    private const int StepY = 24;
    private const int MaxX = 512;
    private const int MaxY = 408;
    private const int Most = 5;

    /// <summary>For how many such cards the shape has room, up to a handful.</summary>
    public static int Room(Shape shape) => Enumerable.Range(1, Most).TakeWhile(count => Add(shape, count) != null).Count();

    /// <summary>The shape with so many more cards, and their indices; null when there is no room.</summary>
    public static (Shape Shape, List<int> Cards)? Add(Shape shape, int count)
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
