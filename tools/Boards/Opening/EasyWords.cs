namespace Cardwise.Boards;

/// <summary>The words that we may add to a first board: the chosen ones, and the commonest others.</summary>
internal sealed class EasyWords
{
    private const int EasyRanks = 3000;
    private const int EasyChosenRanks = 7000;

    /// <summary>The higher, the more the dice favour the safest words.</summary>
    private const int Favour = 3;

    /// <summary>By length; first those that get stuck least when they lie alone on the table.</summary>
    private readonly Dictionary<int, Word[]> byLength;

    /// <param name="met">Words that should not come again.</param>
    public EasyWords(WordPool pool, IReadOnlySet<string> met)
    {
        var plays = new PlayTree(new SpellingTree(pool.WellKnown()));
        byLength = pool.All.Where(word => word.IsChosen ? word.Rank < EasyChosenRanks : word.Rank < EasyRanks && word.Length > Course.MinCards)
            .Where(word => !HasTwinCard(word) && !met.Contains(word.Text))
            .OrderBy(word => plays.Lay(Draft.InRows([word]).Shape, word.Cards).After([]).DeadEnds)
            .GroupBy(word => word.Length).ToDictionary(words => words.Key, words => words.ToArray());
    }

    public Word? Pick(int length, Random random) =>
        byLength.TryGetValue(length, out var words) ? words[(int)(Math.Pow(random.NextDouble(), Favour) * words.Length)] : null;

    private static bool HasTwinCard(Word word) => word.Length != word.Text.Length;
}
