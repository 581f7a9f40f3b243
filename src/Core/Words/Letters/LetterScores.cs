using TableDataConfig;

namespace MainGame;

/// <summary>What the letters of a word language are worth, in the order of their table.</summary>
internal sealed class LetterScores(IEnumerable<WordScoreRow> rows)
{
    private const int Unlisted = 1;

    private readonly OrderedDictionary<string, WordScoreRow> letters = new(rows.Select(row => KeyValuePair.Create(row.id, row)));

    public IReadOnlyList<string> Letters => letters.Keys;

    public IReadOnlyList<WordScoreRow> Rows => letters.Values;

    /// <summary>The points of a card. The wild letter is in no table and counts like any other that is not.</summary>
    public int GetWordScore(string letter) => letters.TryGetValue(letter, out var row) ? row.score : Unlisted;
}
