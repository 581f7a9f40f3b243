using System.Text.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>The words that count in a word language.</summary>
internal sealed class WordDictionary
{
    private const int MostTriedWilds = 5;
    private const int UsualSize = 250_000;

    private readonly WordIndex words = new(UsualSize);
    private readonly Dictionary<string, List<string>> accented = new(StringComparer.Ordinal);
    private readonly IReadOnlyList<string> letters;

    /// <param name="letters">The letters of the language in the order in which a wild one tries them.</param>
    /// <param name="readText">Gives the text of an asset, which lists the words of one length.</param>
    public WordDictionary(AllLanguage language, IReadOnlyList<string> letters, AccentVariants variants, Func<string, string> readText)
    {
        this.letters = letters;
        var (prefix, longest) = language switch
        {
            AllLanguage.English => ("EN", WordIndex.Longest),
            AllLanguage.Spanish => ("ES", 9),
            AllLanguage.Portuguese => ("PT", 9),
            _ => ("EN", 9),
        };
        for (var length = WordIndex.Shortest; length <= longest; length++) Load($"{prefix}_dic_{length}", variants, readText);
    }

    /// <summary>
    /// The words that the cards of a tray stand for. Cards carry plain letters, so words with accents come too, behind the
    /// plain ones.
    /// </summary>
    public List<string> GetTrueWords(string word)
    {
        List<string> found = [];
        var pattern = word.ToUpperInvariant();
        if (pattern.Length is < WordIndex.Shortest or > WordIndex.Longest) return found;
        var wilds = pattern.AsSpan().Count(WordPattern.Wild);
        if (wilds == 0)
        {
            if (words.Contains(pattern)) found.Add(pattern);
            AddAccented(pattern, found);
            return found;
        }
        var lists = words.ListsFor(pattern);
        var tries = (int)Math.Pow(letters.Count, Math.Min(wilds, MostTriedWilds));
        if (wilds <= MostTriedWilds && lists.Sum(list => list.Count) > tries) TryLetters(pattern.ToCharArray(), 0, found);
        else found.AddRange(lists.SelectMany(list => list).Where(candidate => WordPattern.Fits(pattern, candidate)));
        foreach (var plain in found.ToArray()) AddAccented(plain, found);
        return found;
    }

    private void TryLetters(char[] buffer, int start, List<string> found)
    {
        var wild = Array.IndexOf(buffer, WordPattern.Wild, start);
        if (wild < 0)
        {
            if (words.TryFind(buffer, out var word)) found.Add(word);
            return;
        }
        foreach (var letter in letters)
        {
            buffer[wild] = letter[0];
            TryLetters(buffer, wild + 1, found);
        }
        buffer[wild] = WordPattern.Wild;
    }

    private void AddAccented(string plain, List<string> found)
    {
        if (accented.TryGetValue(plain, out var spellings)) found.AddRange(spellings.Where(spelling => !found.Contains(spelling)));
    }

    /// <summary>A list that cannot be read costs the words of its length from there on, and no others.</summary>
    private void Load(string asset, AccentVariants variants, Func<string, string> readText)
    {
        try
        {
            foreach (var entry in JsonSerializer.Deserialize<string[]>(readText(asset))!)
            {
                var word = entry.ToUpperInvariant();
                words.Add(word);
                if (variants.ResetWord(word) is var plain && plain != word) AddSpelling(plain, word);
            }
        }
        catch (Exception error)
        {
            Log.e($"词库文件出问题了:{asset}    {error.Message}");
        }
    }

    private void AddSpelling(string plain, string word)
    {
        if (!accented.TryGetValue(plain, out var spellings)) accented.Add(plain, spellings = []);
        spellings.Add(word);
    }
}
