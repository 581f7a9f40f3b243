using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>The letters of a word language as cards carry them, and their points.</summary>
sealed class Alphabet
{
    readonly Dictionary<string, int> points;

    public Alphabet(string language)
    {
        IEnumerable<WordScoreRow> rows = language switch
        {
            "ES" => new WordScoreConfig_ES().data.Values,
            "PT" => new WordScoreConfig_PT().data.Values,
            _ => new WordScoreConfig_EN().data.Values,
        };
        points = rows.ToDictionary(r => r.id, r => r.score);
    }

    public int Points(string card) => points[card];

    /// <summary>The cards that spell a word: "QU" is one card where the language has it.</summary>
    public string[] Split(string word)
    {
        var cards = new List<string>();
        for (var i = 0; i < word.Length; i++)
        {
            var pair = i + 1 < word.Length && points.ContainsKey(word[i..(i + 2)]);
            cards.Add(pair ? word[i..(i++ + 2)] : word[i..(i + 1)]);
        }

        return [.. cards];
    }
}
