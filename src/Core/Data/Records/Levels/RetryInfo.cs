namespace MainGame;

/// <summary>A level that is replayed for free after it broke a win streak.</summary>
/// <param name="joinScoutGiftGrade">Of the gift that the level began with, which the replay brings again.</param>
public readonly record struct RetryInfo(bool isRetry, int joinScoutGiftGrade);
