namespace MainGame;

/// <summary>How a run of a level ended, as analytics call it.</summary>
internal enum LevelOutcome
{
    RestartForCoins = 0,
    RestartForAd = 1,
    Won = 2,

    /// <summary>The level was left open for half an hour.</summary>
    Idle = 3,
    FreeRetry = 4,
}
