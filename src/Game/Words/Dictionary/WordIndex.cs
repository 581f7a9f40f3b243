using System.Diagnostics.CodeAnalysis;

namespace MainGame;

/// <summary>Words in capitals by length and first letter, each list in the order in which its words came.</summary>
internal sealed class WordIndex
{
    public const int Shortest = 2;
    public const int Longest = 11;

    private readonly Dictionary<int, OrderedDictionary<char, List<string>>> lists = [];
    private readonly HashSet<string> words;
    private readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> lookup;

    public WordIndex(int capacity = 0)
    {
        words = new HashSet<string>(capacity, StringComparer.Ordinal);
        lookup = words.GetAlternateLookup<ReadOnlySpan<char>>();
    }

    /// <summary>Adds a word unless it is there. An empty one is an error.</summary>
    public void Add(string word)
    {
        var first = word[0];
        if (!words.Add(word)) return;
        if (!lists.TryGetValue(word.Length, out var byFirst)) lists.Add(word.Length, byFirst = []);
        if (!byFirst.TryGetValue(first, out var list)) byFirst.Add(first, list = []);
        list.Add(word);
    }

    public bool Contains(string word) => words.Contains(word);

    public bool TryFind(ReadOnlySpan<char> letters, [MaybeNullWhen(false)] out string word) => lookup.TryGetValue(letters, out word);

    /// <summary>The lists that can hold words for a pattern: one, or all of its length when it begins with a wild letter.</summary>
    public IReadOnlyList<List<string>> ListsFor(string pattern)
    {
        if (!lists.TryGetValue(pattern.Length, out var byFirst)) return [];
        if (pattern[0] == WordPattern.Wild) return [.. byFirst.Values];
        return byFirst.TryGetValue(pattern[0], out var list) ? [list] : [];
    }
}
