namespace MainGame;

/// <summary>What others see of a player.</summary>
public sealed partial class UserInfo
{
    /// <param name="key">"Book" and the book's id.</param>
    /// <param name="value">The found part in percent.</param>
    /// <param name="wordProgress">For each word: 1 missing, 2 found, 3 found and its reward waits.</param>
    public sealed record BookProgress(string key, int value, List<int> wordProgress);
}
