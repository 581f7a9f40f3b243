using MainGame;
using TableDataConfig;

namespace WordLists;

/// <summary>What words are worth on the cards of a language.</summary>
internal sealed class CardScores(IEnumerable<WordScoreRow> rows)
{
    private readonly Dictionary<string, int> scores = rows.ToDictionary(row => row.id, row => row.score);

    public int CountCards(string word) => Cards(word).Count;

    /// <summary>The longest words first and among equals those of most points; what is still equal keeps its order.</summary>
    public IEnumerable<Lengthx> Rank(IEnumerable<string> words) =>
        words.Select(word => new Lengthx(word, CountCards(word), Cards(word).Sum(card => scores[card])))
            .OrderByDescending(entry => entry.length).ThenByDescending(entry => entry.score);

    private List<string> Cards(string word) =>
        scores.ContainsKey("QU") ? GameHelper.SplitString(word) : [.. word.Select(letter => letter.ToString())];
}
