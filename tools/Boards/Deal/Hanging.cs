namespace Cardwise.Boards;

/// <summary>
/// Decides which shape each layout gets: one of the right size, and none that looks like those of the levels around it.
/// </summary>
sealed class Hanging(List<Shape> shapes)
{
    /// <summary>So many boards lie at least between two of the same figure, as long as there are enough figures.</summary>
    const int Distance = 50;

    /// <summary>So many boards on either side should have another relief.</summary>
    const int Neighbours = 2;

    readonly Dictionary<string, List<int>> figurePlaces = [];
    readonly Dictionary<int, Run> runs = [];
    readonly Dictionary<Shape, int> uses = [];

    /// <param name="freeCards">How many cards have to find room beside the figure.</param>
    public Shape Choose(Wish wish, BoardSize size, int freeCards, int place, IReadOnlySet<Shape> refused)
    {
        var best = shapes.Where(s => !refused.Contains(s) && s.Room >= freeCards && s.Spots.Length >= size.Needed && Suits(s, wish)).MinBy(s => Cost(s, wish, size, place))!;
        uses[best] = uses.GetValueOrDefault(best) + 1;
        if (!figurePlaces.TryGetValue(best.Figure, out var places))
            figurePlaces[best.Figure] = places = [];
        places.Add(place);
        runs[place] = best.Run;
        return best;
    }

    /// <summary>The shape did not suit the level: others may have it.</summary>
    public void TakeBack(Shape shape, int place)
    {
        uses[shape]--;
        figurePlaces[shape.Figure].Remove(place);
    }

    double Cost(Shape shape, Wish wish, BoardSize size, int place)
    {
        var same = figurePlaces.GetValueOrDefault(shape.Figure) ?? [];
        var near = same.Select(p => Math.Abs(p - place)).DefaultIfEmpty(Distance).Min();
        var alike = Enumerable.Range(place - Neighbours, 2 * Neighbours + 1).Count(p => p != place && runs.TryGetValue(p, out var run) && run == shape.Run);
        var deep = Math.Max(0, shape.Layers - MostLayers(wish));
        return 15 * size.Misfit(shape.Spots.Length) + 15 * deep + Math.Max(0, Distance - near) + 40 * uses.GetValueOrDefault(shape)
            + 4 * alike + 3 * same.Count;
    }

    /// <summary>Difficulty grows by layers.</summary>
    static int MostLayers(Wish wish) => wish.FirstLevel switch { <= 30 => 4, <= 100 => 5, <= 300 => 6, _ => 7 };

    /// <summary>A lesson that leads through the top layer wants it in one row, with a card for each letter that its word has there.</summary>
    static bool Suits(Shape shape, Wish wish)
    {
        if (!wish.HasLetters)
            return true;
        if (wish.FirstLevel is not (3 or 5 or 11))
            return wish.Words.All(w => w.Length <= shape.Open);
        var length = wish.Words[0].Length - (wish.FirstLevel == 5 ? 1 : 0);
        var top = shape.Spots.Where(s => s.Layer == shape.Layers).ToList();
        return top.Count == length && top.TrueForAll(s => s.Y == top[0].Y) && shape.Open >= length + (wish.FirstLevel == 3 ? 0 : 1);
    }
}
