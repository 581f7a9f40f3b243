namespace Cardwise.Boards;

/// <summary>The well-known words, letter by letter.</summary>
internal sealed class SpellingTree
{
    public const int Root = 0;
    private const int None = 0;

    private readonly List<int[]> next = [new int[LetterCount.Kinds]];
    private readonly List<int> values = [0];

    public SpellingTree(IEnumerable<Word> words)
    {
        foreach (var word in words)
        {
            var place = Root;
            foreach (var letter in word.Cards.Select(LetterCount.KindOf))
            {
                if (next[place][letter] == None)
                {
                    next[place][letter] = next.Count;
                    next.Add(new int[LetterCount.Kinds]);
                    values.Add(0);
                }

                place = next[place][letter];
            }

            values[place] = word.Value;
        }
    }

    /// <summary>Where one more letter leads; false when no word goes on so.</summary>
    public bool TryGoOn(int place, int letter, out int further) => (further = next[place][letter]) != None;

    /// <summary>What the word that ends here earns, or 0.</summary>
    public int ValueAt(int place) => values[place];
}
