using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace MainGame;

/// <summary>Words of one length, in capitals, in a list for each first letter. Lists and words keep the order in which they came.</summary>
internal sealed class WordsByLetter(int length)
{
    private readonly List<char> firstLetters = [];
    private readonly List<PackedWords> lists = [];

    public IReadOnlyList<PackedWords> All => lists;

    /// <summary>Adds a word of the right length unless it is there.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Add(ReadOnlySpan<char> word)
    {
        var index = IndexOf(word[0]);
        if (index < 0)
        {
            index = lists.Count;
            firstLetters.Add(word[0]);
            lists.Add(new PackedWords(length));
        }
        lists[index].Add(word);
    }

    public bool Contains(ReadOnlySpan<char> word) => IndexOf(word[0]) is >= 0 and var index && lists[index].Contains(word);

    /// <summary>The lists that can hold words for a pattern: one, or all when it begins with a wild letter.</summary>
    public IReadOnlyList<PackedWords> ListsFor(string pattern)
    {
        if (pattern[0] == WordPattern.Wild) return lists;
        return IndexOf(pattern[0]) is >= 0 and var index ? [lists[index]] : [];
    }

    private int IndexOf(char letter) => CollectionsMarshal.AsSpan(firstLetters).IndexOf(letter);
}
