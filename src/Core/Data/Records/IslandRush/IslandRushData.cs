using ZendaFramework;

namespace MainGame;

/// <summary>The island rush: the present run, and the sums of all runs before.</summary>
public sealed class IslandRushData : IDataClass
{
    private const int UsualBots = 100;

    public IslandRushActivityStatus activityStatus { get; set; }

    public string currentActivityId { get; set; } = "";

    public DateTime participateStartTime { get; set; }

    /// <summary>The smallest date while the run goes on.</summary>
    public DateTime activityEndTime { get; set; }

    public bool treasureHuntSuccess { get; set; }

    public bool rewardsClaimed { get; set; }

    /// <summary>The last run that was lost had run out of time.</summary>
    public bool wasTooSlow { get; set; }

    /// <summary>Levels passed in this run.</summary>
    public int currentProgress { get; set; }

    public int totalRequiredLevels { get; set; }

    public int remainingBots { get; set; } = UsualBots;

    public int totalParticipations { get; set; }

    public int totalSuccesses { get; set; }

    public int totalCoinsEarned { get; set; }

    /// <summary>The present run by its id, from its end until its share is claimed.</summary>
    public Dictionary<string, IslandRushParticipationData> participationHistory { get; set; } = [];

    /// <summary>What the run's luck is drawn from; 0 before it was.</summary>
    public int sessionSeed { get; set; }

    public int initialBotCount { get; set; } = UsualBots;

    /// <summary>The bots that are shown.</summary>
    public List<IslandRushBotData> bots { get; set; } = [];

    public int displayBotSeed { get; set; }

    public bool redDotDismissedForCurrentSession { get; set; }

    public bool showStartBubbleForCurrentSession { get; set; } = true;

    public bool HasShowStartBubbleForCurrentSession { get; set; }

    /// <summary>The day of the last refresh of red dot and bubble, as in "20240105".</summary>
    public string lastRedDotRefreshDate { get; set; } = "";

    public int activityStartLevel { get; set; }

    /// <summary>The stars of a finished level that the run has yet to count: 3, or −1 for too few; null when there is none.</summary>
    public int? unsettledStars { get; set; }

    public void StartParticipation(string activityId, int requiredLevels, DateTime now, int botCount, int startLevel)
    {
        currentActivityId = activityId;
        activityStatus = IslandRushActivityStatus.Participating;
        participateStartTime = now;
        activityEndTime = default;
        totalParticipations = Counts.Add(totalParticipations, 1);
        activityStartLevel = startLevel;
        currentProgress = 0;
        totalRequiredLevels = requiredLevels;
        remainingBots = botCount;
        treasureHuntSuccess = false;
        rewardsClaimed = false;
        sessionSeed = RandomHelper.Range(1000, 999999);
        unsettledStars = null;
        ReviveBots();
        SetDataDirty();
    }

    public void UpdateProgress(int passedLevels) => currentProgress = Changed(passedLevels);

    public void SetUnsettledStars(int? stars)
    {
        if (unsettledStars != stars) unsettledStars = Changed(stars);
    }

    public void UpdateRemainingBots(int count) => remainingBots = Changed(count);

    /// <summary>The run is won; it goes on as such until its reward is claimed.</summary>
    public void CompleteTreasureHunt(DateTime now, int rewardCoins)
    {
        treasureHuntSuccess = true;
        totalSuccesses = Counts.Add(totalSuccesses, 1);
        totalCoinsEarned = Counts.Add(totalCoinsEarned, rewardCoins);
        End(now, rewardCoins);
    }

    /// <param name="isLate">Its time was over. Otherwise a level has lost it.</param>
    public void FailTreasureHunt(DateTime now, bool isLate = false)
    {
        treasureHuntSuccess = false;
        wasTooSlow = isLate;
        activityStatus = IslandRushActivityStatus.FailureCooldown;
        End(now, 0);
    }

    public void ClaimRewards(DateTime now)
    {
        rewardsClaimed = Changed(true);
        participationHistory.Clear();
        if (!treasureHuntSuccess || activityStatus != IslandRushActivityStatus.Participating) return;
        activityStatus = IslandRushActivityStatus.SuccessCooldown;
        if (activityEndTime == default) activityEndTime = now;
    }

    /// <summary>The next run may begin.</summary>
    public void ResetActivityStatus(int botCount)
    {
        currentActivityId = "";
        activityStatus = IslandRushActivityStatus.Available;
        participateStartTime = default;
        activityEndTime = default;
        currentProgress = 0;
        totalRequiredLevels = 0;
        remainingBots = botCount;
        sessionSeed = 0;
        redDotDismissedForCurrentSession = false;
        showStartBubbleForCurrentSession = true;
        HasShowStartBubbleForCurrentSession = false;
        activityStartLevel = 0;
        treasureHuntSuccess = false;
        rewardsClaimed = false;
        ReviveBots();
        SetDataDirty();
    }

    private void End(DateTime now, int rewardCoins)
    {
        activityEndTime = now;
        participationHistory.Clear();
        participationHistory[currentActivityId] = Changed(new IslandRushParticipationData
        {
            activityId = currentActivityId,
            startTime = participateStartTime,
            endTime = now,
            success = treasureHuntSuccess,
            progress = currentProgress,
            totalRequired = totalRequiredLevels,
            remainingBots = remainingBots,
            rewardCoins = rewardCoins,
        });
    }

    private void ReviveBots() => bots.ForEach(bot => bot.status = IslandRushBotStatus.Active);
}
