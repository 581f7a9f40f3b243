namespace Cardwise.Boards;

/// <summary>How many cards a board should have.</summary>
/// <param name="Least">The smallest number that will do.</param>
/// <param name="Most">The largest one.</param>
/// <param name="Needed">The letters of the level's own words.</param>
internal readonly record struct BoardSize(int Least, int Most, int Needed)
{
    private const int Smallest = 5;
    private const int Largest = 72;

    /// <summary>What a player earns with the letters of one more word.</summary>
    private const double PointsOfCard = 7.5;
    private const int ShortWord = 4;

    /// <summary>No solution earns more with well-known words.</summary>
    private const double MostPointsOfCard = 15.5;

    /// <summary>So many letters does a word need that a goal counts words of a few.</summary>
    private const double CardsOfWord = 5.8;

    /// <summary>An ordinary board has at most so many times the cards of its neighbours.</summary>
    private const double Step = 1.42;

    /// <summary>The levels after which boards only come round again.</summary>
    private const int LastNewLevel = 680;

    /// <summary>The sizes of all boards. Where one is much smaller than an ordinary neighbour in the order of play, it grows.</summary>
    public static Dictionary<Layout, BoardSize> ForAll(List<Layout> layouts, WordPools pools)
    {
        var sizes = layouts.ToDictionary(layout => layout, layout => For(layout.Whole, pools[layout.Whole]));
        foreach (var language in Stage.Languages)
        {
            var boards = layouts.Where(layout => layout.Language == language).SelectMany(layout => layout.Levels, (layout, level) => (layout, level))
                .Where(board => board.level <= LastNewLevel).DistinctBy(board => board.level).OrderBy(board => board.level);
            var row = boards.Select(board => board.layout).ToList();
            foreach (var (one, two) in row.Zip(row.Skip(1)).Concat(row.Zip(row.Skip(1)).Reverse()))
            {
                Grow(one, two);
                Grow(two, one);
            }
        }

        return sizes;

        void Grow(Layout layout, Layout neighbour)
        {
            var cards = (int)Math.Ceiling(sizes[neighbour].Most / Step);
            if (neighbour.Whole.Grade == 0 && sizes[layout].Needed == 0 && sizes[layout].Least < cards)
                sizes[layout] = new BoardSize(cards, cards + 3, 0);
        }
    }

    /// <summary>
    /// About one card for 8 to 10 points; at least what the level's own words need, and more where they earn too little.
    /// </summary>
    public static BoardSize For(Wish wish, WordPool pool)
    {
        var given = wish.Words.Sum(w => pool.Make(w).Length);
        if (given > 0)
        {
            var missing = wish.Score - wish.Words.Sum(w => pool.Make(w).Value);
            if (missing <= 0 && !Lesson.For(wish, pool).SpareLock)
                return new BoardSize(given, given, given);
            var more = Math.Max(ShortWord, (int)Math.Ceiling(missing / PointsOfCard));
            return new BoardSize(given + more, given + more + 2, given);
        }

        // On a hard level every card has to earn more.
        var wished = wish.Target / (5.9 + 0.0058 * wish.Target) * (1 - 0.08 * wish.Grade);
        wished = Math.Max(wished, wish.Score / MostPointsOfCard);
        if (wish.Find(GoalKind.Submits) is { } submits)
            wished = Math.Min(wished, CardsOfWord * submits.Count);
        foreach (var goal in wish.Goals.Where(g => g.Kind is GoalKind.Words or GoalKind.HeadWords))
            wished = Math.Max(wished, goal.Length * goal.Count + ShortWord);
        var cards = Math.Clamp((int)Math.Round(wished), Smallest, Largest);
        return new BoardSize(cards - 2, cards + 2, 0);
    }

    /// <summary>Whether the level's own words fill so many cards, or leave enough for another.</summary>
    public bool Allows(int cards) => Needed == 0 || cards == Needed || cards >= Needed + Course.MinCards;

    public int Misfit(int cards) => Math.Max(0, Math.Max(Least - cards, cards - Most));
}
