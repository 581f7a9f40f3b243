using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The words that count in a word language. They are read on other threads; who asks too early waits for them.</summary>
internal sealed class WordDictionary
{
    private const int Shortest = 2;
    private const int MostTriedWilds = 5;
    private const int WordsBetweenPauses = 20_000;

    private readonly Dictionary<int, Task<DictionaryPart>> parts = [];
    private readonly IReadOnlyList<string> letters;

    /// <param name="letters">The letters of the language in the order in which a wild one tries them.</param>
    /// <param name="readText">Gives the text of an asset, which lists the words of one length.</param>
    public WordDictionary(WordLanguage language, IReadOnlyList<string> letters, AccentVariants variants, Func<string, string> readText)
    {
        this.letters = letters;
        // There are more long words than short ones, so their lists come first.
        for (var length = language.LongestWord; length >= Shortest; length--)
        {
            var part = new DictionaryPart($"{language.Prefix}_dic_{length}", length, variants);
            parts[length] = Task.Run(() => part.Load(readText));
        }
    }

    /// <summary>
    /// The words that the cards of a tray stand for. Cards carry plain letters, so words with accents come too, behind the
    /// plain ones.
    /// </summary>
    public List<string> GetTrueWords(string word)
    {
        if (GetPart(word.Length) is not { } part) return [];
        var pattern = word.ToUpperInvariant();
        if (!pattern.Contains(WordPattern.Wild)) return WithAccented(part, pattern, part.Words.Contains(pattern) ? [pattern] : []);
        return WithAccented(part, pattern, IsScanned(part.Words, pattern)
            ? [.. part.Words.ListsFor(pattern).SelectMany(list => list.FindFitting(pattern))]
            : WordMapModel.WordPermutations.GeneratePermutations(part.Words, pattern, letters));
    }

    /// <summary>A scan pauses now and then, and takes only the first word of each list.</summary>
    public async Task<List<string>> GetTrueWordsAsync(string word, CancellationToken token)
    {
        var pattern = word.ToUpperInvariant();
        if (GetPart(word.Length) is not { } part || !IsScanned(part.Words, pattern)) return GetTrueWords(word);
        List<string> found = [];
        var scanned = 0;
        foreach (var list in part.Words.ListsFor(pattern))
        {
            found.AddRange(list.FindFitting(pattern).Take(1));
            if ((scanned += list.Count) < WordsBetweenPauses) continue;
            scanned = 0;
            await Wait.NextFrame();
            token.ThrowIfCancellationRequested();
        }
        return WithAccented(part, pattern, found);
    }

    /// <summary>
    /// Whether some of these letters spell a word that passes a last test, as it stands on cards. One pass over the words, the short
    /// ones first, with pauses for the frames.
    /// </summary>
    public async Task<bool> CanSpell(string letters, Func<string, bool> passes)
    {
        var scanned = 0;
        for (var length = Shortest; length <= letters.Length && GetPart(length) is { } part; length++)
        {
            foreach (var list in part.Words.All)
            {
                if (list.FindSpelled(letters).Any(passes)) return true;
                if ((scanned += list.Count) < WordsBetweenPauses) continue;
                scanned = 0;
                await Wait.NextFrame();
            }
            if (part.FindAccented(letters).Any(passes)) return true;
        }
        return false;
    }

    private static List<string> WithAccented(DictionaryPart part, string pattern, List<string> found)
    {
        if (!part.HasAccents) return found;
        var plain = found.Count == 0 ? [pattern] : found;
        return [.. found, .. plain.SelectMany(part.GetAccented).Except(found)];
    }

    private DictionaryPart? GetPart(int length) => parts.GetValueOrDefault(length)?.GetAwaiter().GetResult();

    /// <summary>Whether looking at all words is less work than trying all letters.</summary>
    private bool IsScanned(WordsByLetter words, string pattern) =>
        pattern.AsSpan().Count(WordPattern.Wild) is > 0 and var wilds
        && (wilds > MostTriedWilds || words.ListsFor(pattern).Sum(list => list.Count) <= Math.Pow(letters.Count, wilds));
}
