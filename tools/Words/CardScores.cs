using MainGame;
using TableDataConfig;

namespace WordLists;

/// <summary>What words are worth on the cards of a language.</summary>
internal sealed class CardScores(IEnumerable<WordScoreRow> rows)
{
    private readonly Dictionary<string, int> scores = rows.ToDictionary(row => row.id, row => row.score);

    public int CountCards(string word) => Cards(word).Count;

    public IEnumerable<Lengthx> Rank(IEnumerable<string> words) => Lengthx.Rank(words, Cards, card => scores[card]);

    private List<string> Cards(string word) =>
        scores.ContainsKey("QU") ? GameHelper.SplitString(word) : [.. word.Select(letter => letter.ToString())];
}
