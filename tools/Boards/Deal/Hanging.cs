namespace Cardwise.Boards;

/// <summary>
/// Decides which shape each layout gets: one of the right size, and none that looks like those of the levels around it.
/// </summary>
internal sealed class Hanging(List<Shape> shapes)
{
    /// <summary>So many boards lie at least between two of the same figure, as long as there are enough figures.</summary>
    private const int Distance = 50;

    /// <summary>Players remember an outline for so many levels.</summary>
    private const int Remembered = 10;
    private const int CostOfRemembered = 1000;

    /// <summary>A shape of quite another size is not even looked at.</summary>
    private const int MostMisfit = 8;

    /// <summary>So many boards on either side should have another relief.</summary>
    private const int Neighbours = 2;

    /// <summary>Rather a board with some cards more or less than one that draws nothing.</summary>
    private const int CostOfBlock = 120;

    private readonly Dictionary<string, List<int>> figurePlaces = [];
    private readonly Dictionary<int, Run> runs = [];
    private readonly Dictionary<Shape, int> uses = [];

    /// <param name="places">Where the board is played.</param>
    /// <param name="freeCards">How many cards have to find room beside the figure.</param>
    /// <returns>Null when no more shapes suit the wish.</returns>
    /// <param name="refused">Shapes that did not do. After many of one size it is the turn of another.</param>
    public Shape? Choose(Wish wish, BoardSize size, int freeCards, int[] places, IReadOnlyCollection<Shape> refused)
    {
        var suitable = shapes.Where(s => size.Misfit(s.Spots.Length) <= MostMisfit && !refused.Contains(s) && size.Allows(s.Spots.Length)
            && s.Room >= freeCards && Suits(s, wish));
        var best = suitable
            .MinBy(s => Cost(s, wish, size, places) + 4 * refused.Count(r => r.Spots.Length == s.Spots.Length));
        if (best == null)
            return null;
        uses[best] = uses.GetValueOrDefault(best) + 1;
        if (!figurePlaces.TryGetValue(best.Figure, out var same))
            figurePlaces[best.Figure] = same = [];
        same.AddRange(places);
        foreach (var place in places)
            runs[place] = best.Run;
        return best;
    }

    /// <summary>The shape did not do: others may have it.</summary>
    public void TakeBack(Order order)
    {
        uses[order.Shape]--;
        figurePlaces[order.Shape.Figure].Remove(order.Place);
    }

    private double Cost(Shape shape, Wish wish, BoardSize size, int[] places)
    {
        var same = figurePlaces.GetValueOrDefault(shape.Figure) ?? [];
        var nearest = same.SelectMany(_ => places, (p, place) => Math.Abs(p - place)).DefaultIfEmpty(Distance).Min();
        var alike = places.Average(place => Enumerable.Range(place - Neighbours, 2 * Neighbours + 1)
            .Count(p => p != place && runs.TryGetValue(p, out var run) && run == shape.Run));
        var deep = shape.Layers - MostLayers(wish);
        return 15 * size.Misfit(shape.Spots.Length) + 15 * Math.Max(0, deep) + Math.Max(0, Distance - nearest) + (nearest is > 0 and <= Remembered ? CostOfRemembered : 0)
            + 40 * uses.GetValueOrDefault(shape) + 4 * alike + 3.0 * same.Count / places.Length + (shape.IsBlock ? CostOfBlock : 0);
    }

    /// <summary>Difficulty grows by layers.</summary>
    private static int MostLayers(Wish wish) => wish.FirstLevel switch { <= 30 => 4, <= 200 => 5, _ => 6 };

    /// <summary>
    /// The level's own words need as many open cards. A lesson that leads through the top layer wants that in one row, with a
    /// card for each letter that its word has there.
    /// </summary>
    public static bool Suits(Shape shape, Wish wish)
    {
        if (Lesson.LettersOnTop(wish) is not { } letters)
            return wish.Words.All(w => w.Length <= shape.Open);
        var top = shape.Spots.Where(s => s.Layer == shape.Layers).ToList();
        return top.Count == letters && top.TrueForAll(s => s.Y == top[0].Y) && shape.Open > letters;
    }
}
