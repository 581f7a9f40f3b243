/*
 * Keeps words as a tree in two lists, where a place is an index into both: the places that each
 * letter leads to, and whether a word ends there. The constructor builds it all; a search then
 * starts at Root and follows TryGoOn letter by letter.
 */
namespace Cardwise.Boards;

/// <summary>The well-known words, letter by letter.</summary>
internal sealed class SpellingTree
{
    public const int Root = 0;
    /// <summary>
    /// Can share 0 with Root, since no letter leads back to the root.
    /// </summary>
    private const int None = 0;

    private readonly List<int[]> next = [new int[LetterCount.Kinds]];
    private readonly List<bool> ends = [false];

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
                    ends.Add(false);
                }

                place = next[place][letter];
            }

            ends[place] = true;
        }
    }

    /// <summary>Where one more letter leads; false when no word goes on so.</summary>
    public bool TryGoOn(int place, int letter, out int further) => (further = next[place][letter]) != None;

    public bool IsWord(int place) => ends[place];
}
