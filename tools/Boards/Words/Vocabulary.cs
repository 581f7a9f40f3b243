using System.Buffers;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Cardwise.Boards;

/// <summary>The words that a player knows. Those that some cards can spell are found at a glance.</summary>
internal sealed class Vocabulary
{
    private const int ShortestWord = 2;
    private const int BitsPerPart = 64;

    private readonly string[] texts;
    private readonly byte[][] cards;
    private readonly byte[] vowels;

    /// <summary>Each set of letters that words have, one bit for each letter. There are far fewer than words.</summary>
    private readonly uint[] letters;

    /// <summary>For each set the words that have just these letters.</summary>
    private readonly (int Word, LetterCount Count)[][] wordsOf;

    public Vocabulary(IEnumerable<string> words, Alphabet alphabet)
    {
        var spelled = words.Select(Alphabet.WithoutAccents).Distinct().Select(text => (Text: text, Cards: alphabet.Split(text)))
            .Where(word => word.Cards.Length is >= ShortestWord and <= Course.MaxCards).ToList();
        texts = [.. spelled.Select(word => word.Text)];
        cards = [.. spelled.Select(word => Array.ConvertAll(word.Cards, card => (byte)LetterCount.KindOf(card)))];
        vowels = Array.ConvertAll(texts, text => (byte)text.Count("AEIOU".Contains));
        var sets = cards.Index().GroupBy(word => word.Item.Aggregate(0u, (bits, card) => bits | 1u << card), word => (word.Index, Count(word.Item))).ToList();
        letters = [.. sets.Select(set => set.Key)];
        wordsOf = [.. sets.Select(set => set.ToArray())];
    }

    public IReadOnlyList<string> Texts => texts;

    public string TextOf(int word) => texts[word];

    public byte[] CardsOf(int word) => cards[word];

    public int VowelsOf(int word) => vowels[word];

    /// <param name="jokers">Cards that stand for any letter.</param>
    /// <returns>The numbers of the words that the letters may spell, in their order.</returns>
    public List<int> Find(LetterCount hand, uint handLetters, int jokers)
    {
        // One bit for each word, so that the words come in their order.
        var found = ArrayPool<ulong>.Shared.Rent(texts.Length / BitsPerPart + 1);
        Array.Clear(found);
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
        return TakeAll(found);

        void Check(int start, int end)
        {
            for (var set = start; set < end; set++)
            {
                if (BitOperations.PopCount(letters[set] & ~handLetters) > jokers)
                    continue;
                foreach (var (word, count) in wordsOf[set])
                {
                    if (jokers == 0 ? hand.Holds(count) : hand.Missing(count) <= jokers)
                        found[word / BitsPerPart] |= 1UL << word;
                }
            }
        }
    }

    private static List<int> TakeAll(ulong[] bits)
    {
        var numbers = new List<int>();
        for (var part = 0; part < bits.Length; part++)
        {
            for (; bits[part] != 0; bits[part] &= bits[part] - 1)
                numbers.Add(part * BitsPerPart + BitOperations.TrailingZeroCount(bits[part]));
        }

        ArrayPool<ulong>.Shared.Return(bits);
        return numbers;
    }

    private static LetterCount Count(byte[] word)
    {
        Span<int> counts = stackalloc int[LetterCount.Kinds];
        foreach (var card in word)
            counts[card]++;
        return LetterCount.Of(counts);
    }
}
