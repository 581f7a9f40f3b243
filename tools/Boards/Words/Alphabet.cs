using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>The letters of a word language as cards carry them, with their points.</summary>
internal sealed class Alphabet
{
    private const int RareScore = 8;

    private static readonly Lazy<Alphabet> English = new(() => new Alphabet("EN"));

    private readonly Dictionary<string, WordScoreRow> rows;

    public Alphabet(string language)
    {
        rows = WordLanguage.All.Single(l => l.Prefix == language).GetScores(new TableCfg()).ToDictionary(r => r.id);
        Letters = [.. rows.Keys.Where(letter => WithoutAccents(letter) == letter)];
    }

    /// <summary>The letters that cards carry.</summary>
    public string[] Letters { get; }

    public int Points(string letter) => rows[letter].score;

    /// <summary>How much likelier a card with this letter makes it that a player gets stuck, as seen in some thousand games.</summary>
    public double Burden(string letter) => 0.007 * (Points(letter) - 1) * (Points(letter) - 1);

    /// <summary>Whether few words have the letter, such as J, QU, X and Z.</summary>
    public bool IsRare(string letter) => Points(letter) >= RareScore;

    /// <summary>How readily the letter is drawn: the game asks its English table in every language.</summary>
    public static int EnglishWeight(string letter) => English.Value.rows.GetValueOrDefault(letter)?.diff ?? 0;

    /// <summary>The word in base letters, which alone stand on cards.</summary>
    public static string WithoutAccents(string word) => string.Concat(word.Select(c => c switch
    {
        'Á' or 'À' or 'Â' or 'Ã' => 'A',
        'É' or 'Ê' => 'E',
        'Í' => 'I',
        'Ó' or 'Ô' or 'Õ' => 'O',
        'Ú' or 'Ü' => 'U',
        'Ñ' => 'N',
        _ => c,
    }));

    /// <summary>The cards that spell a word: "QU" is one card where the language has it.</summary>
    public string[] Split(string word)
    {
        var cards = new List<string>();
        for (var i = 0; i < word.Length; i++)
        {
            var pair = i + 1 < word.Length && rows.ContainsKey(word[i..(i + 2)]);
            cards.Add(pair ? word[i..(i++ + 2)] : word[i..(i + 1)]);
        }

        return [.. cards];
    }
}
