namespace Cardwise.Boards;

/// <summary>
/// Words that lie in too many boards. A few light ones do, since every board is designed without a look at the others; so the last of
/// these boards are made again without them.
/// </summary>
/// <param name="Words">Those that no further board should have.</param>
/// <param name="Boards">The names of the boards that have one too many.</param>
internal sealed record WornWords(HashSet<string> Words, HashSet<string> Boards)
{
    private const int MostBoards = 10;
    private const int Often = 3;

    /// <summary>Looks through the boards in the package. English ones have larger shares of the words, and light ones often.</summary>
    public static WornWords Find(IEnumerable<Layout> layouts)
    {
        var solutions = SolutionFiles.ReadLevels();
        var boards = layouts.Where(layout => layout.Language != "EN").SelectMany(layout => layout.Deals).OrderBy(wish => wish.FirstLevel)
            .Where(wish => solutions.ContainsKey(wish.Name));
        var uses = boards.SelectMany(wish => solutions[wish.Name].ToUpperInvariant().Split(' ').Distinct(), (wish, word) => (wish.Language, word, wish.Name))
            .GroupBy(use => (use.Language, use.word), use => use.Name).Where(names => names.Count() >= Often).ToList();
        return new([.. uses.Select(names => names.Key.word)], [.. uses.SelectMany(names => names.Skip(MostBoards))]);
    }
}
