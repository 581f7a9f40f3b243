namespace MainGame;

/// <summary>Words in capitals by length and first letter, each list in the order in which its words came.</summary>
internal sealed class WordMap
{
    private const int Shortest = 2;
    private const int Longest = 11;

    private readonly OrderedDictionary<char, PackedWords>[] lists =
        [.. Enumerable.Range(0, Longest + 1).Select(_ => new OrderedDictionary<char, PackedWords>())];

    /// <summary>Adds a word unless it is there. One that no tray can hold is left out.</summary>
    public void Add(ReadOnlySpan<char> word)
    {
        if (word.Length is < Shortest or > Longest) return;
        if (!lists[word.Length].TryGetValue(word[0], out var list)) lists[word.Length].Add(word[0], list = new PackedWords(word.Length));
        list.Add(word);
    }

    public bool Contains(ReadOnlySpan<char> word) =>
        word.Length is >= Shortest and <= Longest && lists[word.Length].TryGetValue(word[0], out var list) && list.Contains(word);

    /// <summary>The lists that can hold words for a pattern: one, or all of its length when it begins with a wild letter.</summary>
    public IReadOnlyList<PackedWords> ListsFor(string pattern)
    {
        if (pattern.Length is < Shortest or > Longest) return [];
        if (pattern[0] == WordPattern.Wild) return lists[pattern.Length].Values;
        return lists[pattern.Length].TryGetValue(pattern[0], out var list) ? [list] : [];
    }
}
