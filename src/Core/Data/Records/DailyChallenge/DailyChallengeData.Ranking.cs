namespace MainGame;

/// <summary>Places in the rankings, and the rewards for them and for finished boards.</summary>
public sealed partial class DailyChallengeData
{
    /// <summary>The reward for the day's ranking was claimed.</summary>
    public Dictionary<string, bool> rewardClaimMap { get; set; } = [];

    /// <summary>The best place on each board.</summary>
    public Dictionary<string, int> dateMaxRank { get; set; } = [];

    public string? bestRank { get; set; }

    /// <summary>The best place of all; 0 without one.</summary>
    public int bestRankInt { get; set; }

    public Dictionary<string, int> bestRankMap { get; set; } = [];

    /// <summary>The boards on which the player came first.</summary>
    public Dictionary<string, int> dc1stMap { get; set; } = [];

    public bool recover_dc1stMap { get; set; }

    /// <summary>How many rewards for finishing the board were claimed.</summary>
    public Dictionary<string, int> dailyRewardClaimed { get; set; } = [];

    public bool IsRewardClaimed(string day) => rewardClaimMap.GetValueOrDefault(day);

    public void SetRewardClaimed(string day, bool isClaimed) => rewardClaimMap[day] = Changed(isClaimed);

    public void SetRank(string day, int rank) => dateMaxRank[day] = Changed(Math.Min(dateMaxRank.GetValueOrDefault(day, rank), rank));

    public void SetBestRank(string rank) => bestRank = Changed(rank);

    public void SetBestRankInt(int rank) => bestRankInt = Changed(rank);

    public void SetBestRankInt(string day, int rank)
    {
        SetBestRankInt(rank);
        bestRankMap[day] = rank;
    }

    public void SetDc1stMap(string day)
    {
        if (dc1stMap.TryAdd(day, 1)) SetDataDirty();
    }

    public void SetRecoverdc1stMap() => recover_dc1stMap = Changed(true);

    public void SetDailyRewardClaimed(string day) => CountUp(dailyRewardClaimed, day);
}
