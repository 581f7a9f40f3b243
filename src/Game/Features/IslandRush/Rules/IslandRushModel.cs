using TableDataConfig;
using ZendaFramework;
using static MainGame.IslandRushActivityStatus;

namespace MainGame;

/// <summary>
/// The island race: a day to win eight levels in a row with three stars, while the field thins out. After a win it rests until
/// midnight, after a loss for half an hour.
/// </summary>
public sealed partial class IslandRushModel : IModel
{
    public const int INITIAL_BOT_COUNT = 100;
    public const int DEFAULT_REQUIRED_LEVELS = 8;
    public const int FAILURE_COOLDOWN_MINUTES = 30;
    public const int ACTIVITY_DURATION_HOURS = 24;
    public const string GuideName = "guide_islandRush";

    /// <summary>The days of the race are those of this zone.</summary>
    private static readonly TimeSpan Zone = TimeSpan.FromHours(8);

    public Func<DateTime> Clock { get; set; } = () => GameClock.S.GetServerFixTime(0);

    /// <summary>The race's own, so that its draws leave the cards alone.</summary>
    public Random Luck { get; set; } = new(RandomHelper.seed);

    /// <summary>The time of day in the race's zone.</summary>
    public DateTime ZoneTime => GetServerTime() + Zone;

    private static IslandRushData Record => SaveDataMgr.S.GetData<IslandRushData>();

    private static int CurLevel => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    private static DateTime RunEnd => Record.participateStartTime.AddHours(ACTIVITY_DURATION_HOURS);

    /// <summary>Null while the race does not rest.</summary>
    private static DateTime? CooldownEnd => Record.activityStatus switch
    {
        FailureCooldown => Record.activityEndTime.AddMinutes(FAILURE_COOLDOWN_MINUTES),
        SuccessCooldown => (Record.activityEndTime + Zone).Date.AddDays(1) - Zone,
        _ => null,
    };

    public void OnInit()
    {
        GetActivityStatus();
        CheckAndRefreshRedDotDaily();
    }

    public bool IsOpen() => true;

    public int GetUnlockLevel() => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel(GuideName);

    /// <summary>A race that is on or rests is there in every language, wherever the player stands in it.</summary>
    public bool IsActivityUnlocked() => CurLevel >= GetUnlockLevel() || !CanParticipate();

    public DateTime GetServerTime() => Clock();

    /// <summary>A rest that is over ends here. A run that is over stays until somebody lets it expire, and shows that.</summary>
    public IslandRushActivityStatus GetActivityStatus()
    {
        if (GetServerTime() >= CooldownEnd) ForceResetActivity();
        return Record.activityStatus;
    }

    public bool IsCooldownFinished() => CooldownEnd is not { } end || GetServerTime() >= end;

    public int GetRemainingCooldownSeconds() => CooldownEnd is { } end ? SecondsUntil(end) : 0;

    public int GetRemainingActivitySeconds() => IsParticipating() ? SecondsUntil(RunEnd) : 0;

    /// <summary>A run that is won waits for its winner as long as he needs.</summary>
    public bool IsActivityExpired() => Record is { activityStatus: Participating, treasureHuntSuccess: false } && GetServerTime() >= RunEnd;

    public void StartParticipation(string activityId, int requiredLevels) =>
        Record.StartParticipation(activityId, requiredLevels, GetServerTime(), INITIAL_BOT_COUNT, CurLevel);

    public void OnLevelPassed()
    {
        if (!IsParticipating()) return;
        var row = GetIslandRushConfig();
        Record.UpdateProgress(Record.currentProgress + 1);
        Record.UpdateRemainingBots(CalculateRemainingBots(Record.currentProgress, row));
        if (Record.currentProgress < Record.totalRequiredLevels) return;
        Record.UpdateRemainingBots(CalculateFinalRemainingPlayers(row));
        Record.CompleteTreasureHunt(GetServerTime(), CalculateRewardCoins(Record.remainingBots, row));
    }

    public void OnLevelFailed()
    {
        if (IsParticipating()) Record.FailTreasureHunt(GetServerTime());
    }

    public void HandleActivityExpiration()
    {
        if (IsParticipating()) Record.FailTreasureHunt(GetServerTime(), isLate: true);
    }

    public void ClaimRewards() => Record.ClaimRewards(GetServerTime());

    public void ForceResetActivity() => Record.ResetActivityStatus(INITIAL_BOT_COUNT);

    private int SecondsUntil(DateTime end) => (int)Math.Clamp((end - GetServerTime()).TotalSeconds, 0, int.MaxValue);
}
