/*
 * Keeps the result of one ended run, which IslandRushData fills from its own fields as the run
 * ends; rewardCoins is 0 for a lost run.
 */
namespace MainGame;

/// <summary>A finished island rush.</summary>
public sealed class IslandRushParticipationData
{
    public string? activityId { get; set; }

    public DateTime startTime { get; set; }

    public DateTime endTime { get; set; }

    public bool success { get; set; }

    /// <summary>Levels passed.</summary>
    public int progress { get; set; }

    public int totalRequired { get; set; }

    public int remainingBots { get; set; }

    public int rewardCoins { get; set; }
}
