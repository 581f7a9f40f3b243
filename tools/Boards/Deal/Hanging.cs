namespace Cardwise.Boards;

/// <summary>
/// Decides which shape each layout gets: one of the right size, and none that looks like those of the levels around it.
/// </summary>
sealed class Hanging(List<Shape> shapes)
{
    /// <summary>So many boards lie at least between two of the same figure, as long as there are enough figures.</summary>
    const int Distance = 60;

    readonly Dictionary<string, List<int>> figurePlaces = [];
    readonly Dictionary<Shape, int> uses = [];

    public Shape Choose(Wish wish, int place, IReadOnlySet<Shape> refused)
    {
        var (least, most) = CardsFor(wish);
        var best = shapes.Where(s => !refused.Contains(s) && Suits(s, wish)).MinBy(s => Cost(s, place, least, most))!;
        uses[best] = uses.GetValueOrDefault(best) + 1;
        if (!figurePlaces.TryGetValue(best.Figure, out var places))
            figurePlaces[best.Figure] = places = [];
        places.Add(place);
        return best;
    }

    double Cost(Shape shape, int place, int least, int most)
    {
        var size = shape.Spots.Length;
        var misfit = Math.Max(0, Math.Max(least - size, size - most));
        var near = figurePlaces.GetValueOrDefault(shape.Figure)?.Min(p => Math.Abs(p - place)) ?? Distance;
        return 6 * misfit + Math.Max(0, Distance - near) + 40 * uses.GetValueOrDefault(shape) + 0.3 * shape.Variant.Length;
    }

    /// <summary>A lesson that leads through the top layer needs one with as many cards as its word has letters there.</summary>
    static bool Suits(Shape shape, Wish wish)
    {
        if (!wish.HasLetters || wish.FirstLevel is not (1 or 3 or 5 or 11))
            return true;
        var top = wish.Words[0].Length - (wish.FirstLevel == 5 ? 1 : 0);
        var more = wish.FirstLevel is 5 or 11 ? 1 : 0;
        return shape.Spots.Count(s => s.Layer == shape.Layers) == top && shape.Open >= top + more;
    }

    /// <summary>About one card for 8 to 10 points; so many as the words have where a language's list gives them.</summary>
    static (int Least, int Most) CardsFor(Wish wish)
    {
        var given = wish.Words.Sum(w => w.Length);
        if (!wish.HasLetters)
            return (given, given);
        var wished = wish.Score / 1.3 / (7.2 + 0.004 * wish.Target);
        if (wish.Find(GoalKind.Submits) is { } submits)
            wished = Math.Min(wished, 5.8 * submits.Count);
        var cards = Math.Clamp((int)Math.Round(wished), 5, 72);
        return (Math.Max(given, cards - 2), Math.Max(given, cards + 2));
    }
}
