using System.Numerics;
using System.Runtime.InteropServices;

namespace Cardwise.Boards;

/// <summary>The words that a player knows. Those that some cards can spell are found at a glance.</summary>
internal sealed class Vocabulary
{
    private const int ShortestWord = 2;

    private readonly string[] texts;
    private readonly byte[][] cards;
    private readonly LetterCount[] counts;
    private readonly byte[] vowels;

    /// <summary>One bit for each letter that a word has.</summary>
    private readonly uint[] letters;

    public Vocabulary(IEnumerable<string> words, Alphabet alphabet)
    {
        var spelled = words.Select(Alphabet.WithoutAccents).Distinct().Select(text => (Text: text, Cards: alphabet.Split(text)))
            .Where(word => word.Cards.Length is >= ShortestWord and <= Course.MaxCards).ToList();
        texts = [.. spelled.Select(word => word.Text)];
        cards = [.. spelled.Select(word => Array.ConvertAll(word.Cards, card => (byte)LetterCount.KindOf(card)))];
        counts = Array.ConvertAll(cards, Count);
        vowels = Array.ConvertAll(texts, text => (byte)text.Count("AEIOU".Contains));
        letters = Array.ConvertAll(cards, word => word.Aggregate(0u, (bits, card) => bits | 1u << card));
    }

    public IReadOnlyList<string> Texts => texts;

    public string TextOf(int word) => texts[word];

    public byte[] CardsOf(int word) => cards[word];

    public int VowelsOf(int word) => vowels[word];

    /// <param name="jokers">Cards that stand for any letter.</param>
    /// <returns>The numbers of the words that the letters may spell.</returns>
    public List<int> Find(LetterCount hand, uint handLetters, int jokers)
    {
        var found = new List<int>();
        var missing = new Vector<uint>(~handLetters);
        var blocks = MemoryMarshal.Cast<uint, Vector<uint>>(letters);
        for (var block = 0; block < blocks.Length; block++)
        {
            var lacking = blocks[block] & missing;
            for (var joker = 0; joker < jokers; joker++)
                lacking &= lacking - Vector<uint>.One;
            if (Vector.EqualsAny(lacking, Vector<uint>.Zero))
                Check(block * Vector<uint>.Count, (block + 1) * Vector<uint>.Count);
        }

        Check(blocks.Length * Vector<uint>.Count, letters.Length);
        return found;

        void Check(int start, int end)
        {
            for (var word = start; word < end; word++)
            {
                if (jokers == 0 ? hand.Holds(counts[word]) : BitOperations.PopCount(letters[word] & ~handLetters) <= jokers && hand.Missing(counts[word]) <= jokers)
                    found.Add(word);
            }
        }
    }

    private static LetterCount Count(byte[] word)
    {
        Span<int> counts = stackalloc int[LetterCount.Kinds];
        foreach (var card in word)
            counts[card]++;
        return LetterCount.Of(counts);
    }
}
