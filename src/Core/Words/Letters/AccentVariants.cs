using TableDataConfig;

namespace MainGame;

/// <summary>Ties accented letters to the plain ones that cards carry. English has none, so everything passes unchanged.</summary>
internal sealed class AccentVariants
{
    private readonly Dictionary<string, List<string>> forms = new(StringComparer.Ordinal);
    private readonly Dictionary<char, char> plainLetters = [];

    public AccentVariants(IEnumerable<WordVariantRow> rows)
    {
        foreach (var row in rows)
        {
            forms.Add(row.word, [.. row.wordList]);
            foreach (var form in row.wordList) plainLetters.Add(form[0], row.word[0]);
        }
    }

    /// <summary>Whether this plain letter also comes with accents.</summary>
    public bool LetterCanVariant(string letter) => forms.ContainsKey(letter);

    /// <summary>Whether the letter is any form of one that comes with accents.</summary>
    public bool LetterHasBariant(string letter) => letter is [var form] && plainLetters.ContainsKey(form);

    public bool WordCanVariant(string word) => word.Any(letter => LetterCanVariant(letter.ToString()));

    public bool WordHasVariant(string word) => word.Any(plainLetters.ContainsKey);

    public string ResetLetter(string letter) => letter is [var form] && plainLetters.TryGetValue(form, out var plain) ? plain.ToString() : letter;

    /// <summary>Whether the word, in capitals, is spelled otherwise on cards.</summary>
    public bool HasAccent(ReadOnlySpan<char> word) => plainLetters.Count > 0 && word.ContainsAnyExceptInRange('A', 'Z');

    public string ResetWord(string word)
    {
        if (!HasAccent(word)) return word;
        return string.Create(word.Length, (word, plainLetters), static (letters, from) =>
        {
            for (var i = 0; i < letters.Length; i++) letters[i] = from.plainLetters.GetValueOrDefault(from.word[i], from.word[i]);
        });
    }

    /// <summary>The plain spelling, then every spelling with an accent in one place.</summary>
    public List<string> GetWordVariants(string word) =>
        WordMapModel.GetCombinationsWithFirstElements([.. ResetWord(word).Select(letter => forms.GetValueOrDefault($"{letter}", [$"{letter}"]))]);
}
