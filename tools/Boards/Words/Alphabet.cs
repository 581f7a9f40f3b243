using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>The letters of a word language as cards carry them, with their points.</summary>
internal sealed class Alphabet
{
    private const int RareScore = 8;

    /// <summary>
    /// How many more of a hundred players get stuck where fifty cards have one more of a letter in place of a common consonant, as seen
    /// in some ten thousand designs. Long words have more of C and U than the words that players see can use up.
    /// </summary>
    private static readonly Dictionary<char, double> EnglishBurdens = new()
    {
        ['C'] = 2, ['I'] = 0.7, ['J'] = 2, ['K'] = 2, ['Q'] = 3, ['U'] = 2, ['V'] = 2, ['W'] = 2, ['X'] = 2, ['Y'] = 0.8, ['Z'] = 2,
    };

    /// <summary>Spanish and Portuguese players need more vowels than long words bring along.</summary>
    private static readonly Dictionary<char, double> IberianBurdens = new()
    {
        ['A'] = -3, ['E'] = -3, ['I'] = -2, ['O'] = -3, ['U'] = -1.7, ['B'] = 2, ['C'] = 1, ['F'] = 1.5, ['G'] = 3.5, ['J'] = 5, ['K'] = 5,
        ['P'] = 1, ['Q'] = 12, ['V'] = 1, ['W'] = 5, ['X'] = 9, ['Z'] = 1,
    };

    private readonly Dictionary<string, WordScoreRow> rows;
    private readonly Dictionary<char, double> burdens;

    public Alphabet(string language)
    {
        rows = WordLanguage.All.Single(l => l.Prefix == language).GetScores(new TableCfg()).ToDictionary(r => r.id);
        burdens = language == "EN" ? EnglishBurdens : IberianBurdens;
    }

    public int Points(string letter) => rows[letter].score;

    /// <summary>How much likelier a card with this letter makes it that a player gets stuck.</summary>
    public double Burden(string letter) => burdens.GetValueOrDefault(letter[0]) / 100;

    /// <summary>Whether few words have the letter, such as J, QU, X and Z.</summary>
    public bool IsRare(string letter) => letter[0] == 'Q' || Points(letter) >= RareScore;

    /// <summary>The word in base letters, which alone stand on cards.</summary>
    public static string WithoutAccents(string word) => string.Concat(word.Select(c => c switch
    {
        'Á' or 'À' or 'Â' or 'Ã' => 'A',
        'É' or 'Ê' => 'E',
        'Í' => 'I',
        'Ó' or 'Ô' or 'Õ' => 'O',
        'Ú' or 'Ü' => 'U',
        'Ñ' => 'N',
        'Ç' => 'C',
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
