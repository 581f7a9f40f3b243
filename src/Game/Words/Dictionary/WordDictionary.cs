using ZendaFramework;

namespace MainGame;

/// <summary>The words that count in a word language.</summary>
internal sealed class WordDictionary
{
    private const int MostTriedWilds = 5;

    private readonly WordMap words = new();
    private readonly Dictionary<string, List<string>> accented = [];
    private readonly IReadOnlyList<string> letters;
    private readonly AccentVariants variants;

    /// <param name="letters">The letters of the language in the order in which a wild one tries them.</param>
    /// <param name="readText">Gives the text of an asset, which lists the words of one length.</param>
    public WordDictionary(AllLanguage language, IReadOnlyList<string> letters, AccentVariants variants, Func<string, string> readText)
    {
        this.letters = letters;
        this.variants = variants;
        var (prefix, longest) = language switch
        {
            AllLanguage.English => ("EN", 11),
            AllLanguage.Spanish => ("ES", 9),
            AllLanguage.Portuguese => ("PT", 9),
            _ => ("EN", 9),
        };
        for (var length = 2; length <= longest; length++) Load($"{prefix}_dic_{length}", length, readText);
    }

    /// <summary>
    /// The words that the cards of a tray stand for. Cards carry plain letters, so words with accents come too, behind the
    /// plain ones.
    /// </summary>
    public List<string> GetTrueWords(string word)
    {
        var pattern = word.ToUpperInvariant();
        List<string> found = pattern.Contains(WordPattern.Wild) ? FindFitting(pattern) : words.Contains(pattern) ? [pattern] : [];
        if (accented.Count == 0) return found;
        var plain = found.Count == 0 ? [pattern] : found;
        return [.. found, .. plain.SelectMany(GetAccented).Except(found)];
    }

    /// <summary>Tries all letters or looks at all words, whichever is less.</summary>
    private List<string> FindFitting(string pattern)
    {
        var lists = words.ListsFor(pattern);
        var wilds = pattern.AsSpan().Count(WordPattern.Wild);
        if (wilds > MostTriedWilds || lists.Sum(list => list.Count) <= Math.Pow(letters.Count, wilds))
            return [.. lists.SelectMany(list => list.FindFitting(pattern))];
        List<string> found = [];
        TryLetters(pattern.ToCharArray(), 0, found);
        return found;
    }

    private void TryLetters(char[] buffer, int start, List<string> found)
    {
        var wild = Array.IndexOf(buffer, WordPattern.Wild, start);
        if (wild < 0)
        {
            if (words.Contains(buffer)) found.Add(new string(buffer));
            return;
        }
        foreach (var letter in letters)
        {
            buffer[wild] = letter[0];
            TryLetters(buffer, wild + 1, found);
        }
        buffer[wild] = WordPattern.Wild;
    }

    private List<string> GetAccented(string plain) => accented.GetValueOrDefault(plain) ?? [];

    /// <summary>Reads a list word by word. What stands behind a fault is lost, and entries of another length are no words.</summary>
    private void Load(string asset, int length, Func<string, string> readText)
    {
        try
        {
            var list = new WordListReader(readText(asset));
            while (list.Read())
            {
                if (list.Word.Length != length) continue;
                words.Add(list.Word);
                if (variants.HasAccent(list.Word)) AddAccented(list.Word.ToString());
            }
        }
        catch (Exception error)
        {
            Log.e($"词库文件出问题了:{asset}    {error.Message}");
        }
    }

    private void AddAccented(string word)
    {
        var plain = variants.ResetWord(word);
        if (!accented.TryGetValue(plain, out var spellings)) accented.Add(plain, spellings = []);
        spellings.Add(word);
    }
}
