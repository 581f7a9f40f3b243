namespace MainGame;

/// <summary>A word with wild letters, each of which stands for any one letter.</summary>
internal static class WordPattern
{
    public const char Wild = '$';

    /// <summary>The words of a list that fit, in its order.</summary>
    public static IEnumerable<string> FindFitting(this PackedWords words, string pattern)
    {
        for (var i = 0; i < words.Count; i++)
            if (Fits(pattern, words[i])) yield return words[i].ToString();
    }

    private static bool Fits(string pattern, ReadOnlySpan<char> word)
    {
        for (var i = 0; i < pattern.Length; i++)
            if (pattern[i] != word[i] && pattern[i] != Wild) return false;
        return true;
    }
}
