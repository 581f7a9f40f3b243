namespace Cardwise.Boards;

/// <summary>How many cards a board should have.</summary>
/// <param name="Least">The smallest number that will do.</param>
/// <param name="Most">The largest one.</param>
/// <param name="Needed">Fewer cards cannot hold the level's own words.</param>
readonly record struct BoardSize(int Least, int Most, int Needed)
{
    const int Smallest = 5;
    const int Largest = 72;

    /// <summary>What a player earns with the letters of one more word.</summary>
    const double PointsOfCard = 7.5;
    const int ShortWord = 4;

    /// <summary>So many letters does a word need that a goal counts words of a few.</summary>
    const double CardsOfWord = 5.8;

    /// <summary>About one card for 8 to 10 points; at least what the level's own words need, and more where they earn too little.</summary>
    public static BoardSize For(Wish wish, WordPool pool)
    {
        var given = wish.Words.Sum(w => pool.Make(w).Length);
        if (!wish.HasLetters)
            return new BoardSize(given, given, given);
        if (given > 0)
        {
            var missing = wish.Score - wish.Words.Sum(w => pool.Make(w).Value);
            var more = missing > 0 || Lesson.For(wish, pool).SpareLock ? Math.Max(ShortWord, (int)Math.Ceiling(missing / PointsOfCard)) : 0;
            return new BoardSize(given + more, given + more + (more > 0 ? 2 : 0), given);
        }

        // On a hard level every card has to earn more.
        var wished = wish.Score / 1.3 / (7.2 + 0.004 * wish.Target) * (1 - 0.07 * wish.Grade);
        if (wish.Find(GoalKind.Submits) is { } submits)
            wished = Math.Min(wished, CardsOfWord * submits.Count);
        var cards = Math.Clamp((int)Math.Round(wished), Smallest, Largest);
        return new BoardSize(cards - 2, cards + 2, 0);
    }

    public int Misfit(int cards) => Math.Max(0, Math.Max(Least - cards, cards - Most));
}
