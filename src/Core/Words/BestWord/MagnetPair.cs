namespace MainGame;

/// <summary>A pair of magnet cards in one order of its letters, which only ever go into a word together.</summary>
/// <param name="First">The place of the first letter in a <see cref="LetterStock"/>.</param>
internal readonly record struct MagnetPair(string Letters, int First, int Second, int Count)
{
    public static MagnetPair Create(string letters, int count)
    {
        var firstIsQu = letters.Length > 2 && letters.StartsWith("QU", StringComparison.Ordinal);
        var second = letters.AsSpan(firstIsQu ? 2 : 1);
        return new MagnetPair(letters, firstIsQu ? LetterStock.Qu : LetterStock.PlaceOf(letters[0]),
            second is "QU" ? LetterStock.Qu : LetterStock.PlaceOf(second[0]), count);
    }
}
