namespace Cardwise.Boards;

/// <summary>The well-known words by their letters in any order. A set of letters is the product of one prime for each.</summary>
internal sealed class Anagrams
{
    private static readonly ulong[] Primes =
        [2, 3, 5, 7, 11, 13, 17, 19, 23, 29, 31, 37, 41, 43, 47, 53, 59, 61, 67, 71, 73, 79, 83, 89, 97, 101, 103, 107];

    private readonly Dictionary<ulong, (int Words, int Value)> byLetters = [];

    public Anagrams(IEnumerable<Word> words)
    {
        foreach (var word in words)
        {
            var letters = word.Cards.Aggregate(1UL, (product, card) => product * Of(card));
            byLetters[letters] = (byLetters.GetValueOrDefault(letters).Words + 1, word.Value);
        }
    }

    public static ulong Of(string card) => Primes[LetterCount.KindOf(card)];

    /// <summary>How many words these letters spell, and what each of them earns.</summary>
    public (int Words, int Value) Find(ulong letters) => byLetters.GetValueOrDefault(letters);
}
