namespace MainGame;

/// <summary>The daily challenge, which has no boards yet.</summary>
public sealed class DailyChallengeSystem : ISystem
{
    /// <summary>Today's boards and the last ranking are there.</summary>
    public bool inited { get; set; }

    /// <summary>Seconds until the board changes; -1 without one.</summary>
    public int GetLeftTime() => -1;

    public bool CanClaimReward() => false;
}
