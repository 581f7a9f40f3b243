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

    /// <summary>The words that some of these letters spell. Wild ones stand for any.</summary>
    public static IEnumerable<string> FindSpelled(this PackedWords words, string letters)
    {
        for (var i = 0; i < words.Count; i++)
            if (IsSpelled(words[i], letters)) yield return words[i].ToString();
    }

    public static bool IsSpelled(ReadOnlySpan<char> word, ReadOnlySpan<char> letters)
    {
        var wilds = letters.Count(Wild);
        for (var i = 0; i < word.Length; i++)
            if (word[..(i + 1)].Count(word[i]) > letters.Count(word[i]) && --wilds < 0) return false;
        return true;
    }

    private static bool Fits(string pattern, ReadOnlySpan<char> word)
    {
        for (var i = 0; i < pattern.Length; i++)
            if (pattern[i] != word[i] && pattern[i] != Wild) return false;
        return true;
    }
}
