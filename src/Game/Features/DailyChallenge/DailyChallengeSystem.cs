namespace MainGame;

/// <summary>The daily challenge, which has no boards yet.</summary>
public sealed class DailyChallengeSystem : ISystem
{
    /// <summary>Today's boards and the last ranking are there.</summary>
    public bool inited { get; set; }

    /// <summary>Seconds until the board changes; -1 without one.</summary>
    public int GetLeftTime() => -1;

    public bool CanClaimReward() => false;

    /// <summary>The share of all players among which a rank lies, 0 to 1; 0 for ranks that are shown as they are.</summary>
    public float GetRankShowType(int rank) => 0;

    /// <summary>Today's challenge; null while there is none.</summary>
    public ChallengeConfig? todayChallengeConfig { get; set; }

    /// <summary>The player's place in today's ranking as it was last loaded; null when it is not known.</summary>
    public int? todayRank { get; set; }

    /// <summary>Fetches the challenge and the ranking of today and yesterday; false when they cannot be had.</summary>
    public Task<bool> TryGetAllData(bool showLoading) => Task.FromResult(false);

    /// <summary>Sends a score to the ranking of its day; the answer is the new rank, 0 when it could not be had.</summary>
    public Task<int> TrySetScore(string day, int score) => Task.FromResult(0);

    /// <summary>Fetches today's challenge, and goes on only when it is there.</summary>
    public void TryGetTodayConfig(Action onSuccess)
    {
    }
}
