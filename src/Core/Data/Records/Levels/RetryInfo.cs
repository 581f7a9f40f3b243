namespace MainGame;

/// <summary>A level that is replayed for free after it broke a win streak.</summary>
/// <param name="joinScoutGiftGrade">The streak's grade, which the replay can win back.</param>
public readonly record struct RetryInfo(bool isRetry, int joinScoutGiftGrade);
