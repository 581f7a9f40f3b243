namespace MainGame;

/// <summary>How the island race stands now.</summary>
/// <param name="remainingBots">The players who are left, the player himself among them.</param>
public sealed record IslandRushStatusInfo(
    IslandRushActivityStatus status, int currentProgress, int totalRequired, int remainingBots, bool isSuccess, bool rewardsClaimed,
    int remainingCooldownSeconds, int remainingActivitySeconds)
{
    /// <summary>The last of the chain, which begins with the start island 0.</summary>
    public const int TreasureIsland = 8;

    /// <summary>From 0 to 1.</summary>
    public float progressPercentage => totalRequired < 1 ? 0 : (float)currentProgress / totalRequired;

    /// <summary>The share of the field that is out, from 0 to 1.</summary>
    public float botEliminationPercentage => 1 - (float)remainingBots / IslandRushModel.INITIAL_BOT_COUNT;

    /// <summary>Where the other racers stand.</summary>
    public int FieldIsland => status switch
    {
        IslandRushActivityStatus.Participating => currentProgress < totalRequired ? currentProgress : TreasureIsland,
        IslandRushActivityStatus.SuccessCooldown => TreasureIsland,
        _ => 0,
    };

    /// <summary>Null for a player who has fallen into the sea.</summary>
    public int? PlayerIsland => status == IslandRushActivityStatus.FailureCooldown ? null : FieldIsland;

    /// <summary>As in "3/8".</summary>
    public string ProgressText => $"{currentProgress}/{totalRequired}";
}
