using MainGame;

namespace Cardwise.Boards;

/// <summary>How often each letter occurs, four bits a letter, so that one look tells whether some cards hold all that a word needs.</summary>
internal readonly record struct LetterCount(ulong Low, ulong High)
{
    /// <summary>26 letters, "QU" and the wild letter.</summary>
    public const int Kinds = 28;
    public const int Wild = 27;
    private const int Qu = 26;

    private const int PerHalf = 16;
    private const int Most = 7;
    private const ulong Guards = 0x8888_8888_8888_8888;

    /// <summary>The letter of a card as a number.</summary>
    public static int KindOf(string card) => card switch
    {
        "QU" => Qu,
        CardData.Wild => Wild,
        _ => card[0] - 'A',
    };

    public static LetterCount Of(ReadOnlySpan<int> counts)
    {
        var (low, high) = (0UL, 0UL);
        for (var kind = 0; kind < PerHalf; kind++)
            low |= (ulong)Math.Min(Most, counts[kind]) << (4 * kind);
        for (var kind = PerHalf; kind < counts.Length; kind++)
            high |= (ulong)Math.Min(Most, counts[kind]) << (4 * (kind - PerHalf));
        return new LetterCount(low, high);
    }

    public int this[int kind] => (int)((kind < PerHalf ? Low >> (4 * kind) : High >> (4 * (kind - PerHalf))) & 15);

    /// <summary>Whether there are enough of every letter. A guard bit above each number survives where there are.</summary>
    public bool Holds(LetterCount word) =>
        (((Low | Guards) - word.Low) & Guards) == Guards && (((High | Guards) - word.High) & Guards) == Guards;

    /// <summary>How many letters of the word are missing.</summary>
    public int Missing(LetterCount word) => Missing(Low, word.Low) + Missing(High, word.High);

    private static int Missing(ulong hand, ulong word)
    {
        var more = (word | Guards) - hand;
        var missing = more & (((more & Guards) >> 3) * 7);
        const ulong everyOther = 0x0F0F_0F0F_0F0F_0F0F;
        var pairs = (missing & everyOther) + ((missing >> 4) & everyOther);
        return (int)((pairs * 0x0101_0101_0101_0101) >> 56);
    }
}
