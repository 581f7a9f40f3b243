using ZendaFramework;

namespace MainGame;

/// <summary>The words that count in a word language. They are read on other threads; who asks too early waits for them.</summary>
internal sealed class WordDictionary
{
    private const int Shortest = 2;
    private const int MostTriedWilds = 5;

    private readonly Dictionary<int, Task<DictionaryPart>> parts = [];
    private readonly IReadOnlyList<string> letters;

    /// <param name="letters">The letters of the language in the order in which a wild one tries them.</param>
    /// <param name="readText">Gives the text of an asset, which lists the words of one length.</param>
    public WordDictionary(AllLanguage language, IReadOnlyList<string> letters, AccentVariants variants, Func<string, string> readText)
    {
        this.letters = letters;
        var (prefix, longest) = (WordAssets.GetPrefix(language), language == AllLanguage.English ? 11 : 9);
        // There are more long words than short ones, so their lists come first.
        for (var length = longest; length >= Shortest; length--)
        {
            var part = new DictionaryPart($"{prefix}_dic_{length}", length, variants);
            if (part.TryRead(readText) is { } text) parts[length] = Task.Run(() => part.Load(text));
        }
    }

    /// <summary>
    /// The words that the cards of a tray stand for. Cards carry plain letters, so words with accents come too, behind the
    /// plain ones.
    /// </summary>
    public List<string> GetTrueWords(string word)
    {
        if (!parts.TryGetValue(word.Length, out var loading)) return [];
        var part = loading.GetAwaiter().GetResult();
        var pattern = word.ToUpperInvariant();
        List<string> found = pattern.Contains(WordPattern.Wild) ? FindFitting(part.Words, pattern) : part.Words.Contains(pattern) ? [pattern] : [];
        if (!part.HasAccents) return found;
        var plain = found.Count == 0 ? [pattern] : found;
        return [.. found, .. plain.SelectMany(part.GetAccented).Except(found)];
    }

    /// <summary>Tries all letters or looks at all words, whichever is less.</summary>
    private List<string> FindFitting(WordsByLetter words, string pattern)
    {
        var lists = words.ListsFor(pattern);
        var wilds = pattern.AsSpan().Count(WordPattern.Wild);
        if (wilds > MostTriedWilds || lists.Sum(list => list.Count) <= Math.Pow(letters.Count, wilds))
            return [.. lists.SelectMany(list => list.FindFitting(pattern))];
        List<string> found = [];
        TryLetters(words, pattern.ToCharArray(), 0, found);
        return found;
    }

    private void TryLetters(WordsByLetter words, char[] buffer, int start, List<string> found)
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
            TryLetters(words, buffer, wild + 1, found);
        }
        buffer[wild] = WordPattern.Wild;
    }
}
