namespace MainGame;

/// <summary>A word that the best-word booster may play.</summary>
/// <param name="length">The number of cards it takes; "QU" is one.</param>
/// <param name="score">The points of those cards.</param>
public sealed record Lengthx(string word, int length, int score);
