namespace MainGame;

/// <summary>Which letters of the alphabet occur, one bit each.</summary>
internal static class LetterSet
{
    public static uint Of(ReadOnlySpan<char> letters)
    {
        var set = 0u;
        foreach (var letter in letters)
            if (char.IsAsciiLetterUpper(letter)) set |= 1u << (letter - 'A');
        return set;
    }
}
