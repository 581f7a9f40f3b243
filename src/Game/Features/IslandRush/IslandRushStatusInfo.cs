namespace MainGame;

/// <summary>How the island race stands now.</summary>
public sealed record IslandRushStatusInfo(
    IslandRushActivityStatus status, int currentProgress, int remainingBots, int remainingCooldownSeconds, int remainingActivitySeconds);
