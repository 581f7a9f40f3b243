namespace MainGame;

/// <summary>A word with wild letters, each of which stands for any one letter.</summary>
internal static class WordPattern
{
    public const char Wild = '$';

    public static bool Fits(string pattern, string word)
    {
        if (word.Length != pattern.Length) return false;
        for (var i = 0; i < pattern.Length; i++)
            if (pattern[i] != word[i] && pattern[i] != Wild) return false;
        return true;
    }
}
