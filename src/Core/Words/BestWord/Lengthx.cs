namespace MainGame;

/// <summary>A word that the best-word booster may play.</summary>
/// <param name="length">The number of cards it takes; "QU" is one.</param>
/// <param name="score">The points of those cards.</param>
public sealed record Lengthx(string word, int length, int score)
{
    /// <summary>The longest words first and among equals those of most points; what is still equal keeps its order.</summary>
    public static IEnumerable<Lengthx> Rank(IEnumerable<string> words, Func<string, List<string>> toCards, Func<string, int> getScore) =>
        from word in words
        let cards = toCards(word)
        let entry = new Lengthx(word, cards.Count, cards.Sum(getScore))
        orderby entry.length descending, entry.score descending
        select entry;
}
