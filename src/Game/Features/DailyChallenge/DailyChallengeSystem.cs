using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// What is known of the daily challenge: board and ranking of today, and of the history day, which is the last one that the player
/// finished, until he has claimed its reward.
/// </summary>
public sealed partial class DailyChallengeSystem : ISystem
{
    public const string GuideName = "guide_dailyChallenge";

    /// <summary>With so few seconds left, the player is warned before he begins a game.</summary>
    public const int LateSeconds = 1800;

    /// <summary>A server that is away, or behind our clock, is not asked for the next day every second.</summary>
    private const int SecondsBetweenAsking = 60;

    private const int SecondsADay = 24 * 60 * 60;

    private const int PlayRewardCoins = 200;
    private const int PlayRewardMinutes = 15;

    private readonly EventRegister events = new(EnumEventSystem.S);

    private DailyChallengeServerConfig? historyChallengeConfig;
    private DailyChallengeRankServerData? historyRankingData;
    private Tween? pull;
    private (string? Day, float Until) asked;

    public static int UnlockLevel => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel(GuideName);

    public static bool IsUnlocked => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() >= UnlockLevel;

    /// <summary>The last full pull succeeded.</summary>
    public bool inited { get; set; }

    public DailyChallengeServerConfig? todayChallengeConfig { get; set; }

    public DailyChallengeRankServerData? todayRankingData { get; private set; }

    private static DailyChallengeData Record => SaveDataMgr.S.GetData<DailyChallengeData>();

    private static bool IsPlaying => UIMgr.S?.FindPanel<GamePanel>() is { Run.IsDailyChallenge: true };

    public void OnInit()
    {
        events.Register(EventID.LevelPass, (_, _) => PullOnceUnlocked());
        events.Register(EventID.ChangeConfigLanguage, (_, _) => PullOnceUnlocked());
        events.Register(EventID.InternetConnectChange, (_, _) => OnNetworkChange());
        PullOnceUnlocked();
    }

    public void OnDeinit()
    {
        events.UnRegisterAll();
        pull?.Kill();
    }

    public DailyChallengeServerConfig? GetTodayChallengeConfig() => todayChallengeConfig;

    public DailyChallengeRankServerData? GetTodayRankingData() => todayRankingData;

    public DailyChallengeServerConfig? GetHistoryChallengeConfig() => historyChallengeConfig;

    public DailyChallengeRankServerData? GetHistoryRankingData() => historyRankingData;

    /// <summary>
    /// All that the challenge's screen needs has come. That includes a reward which is due: the next game takes the place of its day.
    /// </summary>
    public bool IsReady => inited && !IsHistoryMissing;

    /// <summary>A fresh deal of today's board; null without one that can be read.</summary>
    public GridData? GetTodayGridData()
    {
        if (todayChallengeConfig is not { } today || ChallengeBoard.Read(today) is not { } deal) return null;
        using (PlayedLanguage.S.UseEnglish()) this.GetSystem<LevelSystem>().FillGridData(deal);
        deal.data = LevelSystem.SortCardByPosition(deal.data);
        deal.name = today.date;
        return deal;
    }

    /// <summary>Seconds until the board changes, negative when that is overdue; -1 without a board.</summary>
    public int GetLeftTime()
    {
        if (todayChallengeConfig is not { } today) return -1;
        return (int)(DateOf(today.date) - GameClock.S.DailyChallengeTime + TimeSpan.FromDays(1)).TotalSeconds;
    }

    /// <summary>For a window that stays open when the day ends: its player, too, hears of his reward and of the next board.</summary>
    public void CheckDay()
    {
        if (AsksForNextDay()) BeginPull();
    }

    /// <summary>
    /// Whether it is time to ask the server: not before the day is really over, or has turned out to be still to come. Who is told so does it.
    /// </summary>
    public bool AsksForNextDay()
    {
        var now = Engine.Current.Clock.UnscaledTime;
        if (todayChallengeConfig is not { } today || GetLeftTime() is >= 0 and <= SecondsADay || (asked.Day == today.date && now < asked.Until)) return false;
        asked = (today.date, now + SecondsBetweenAsking);
        return true;
    }

    public bool CanDownLoadHistory() => !string.IsNullOrEmpty(Record.lastChallengeDate);

    public bool CanClaimReward() => IsHistoryOver && historyRankingData is { currentUser: not null } ranking && !Record.IsRewardClaimed(ranking.rankingInfo.date);

    /// <summary>Pays the reward for the rank of the history day; null when none is due.</summary>
    public List<(int Item, int Count)>? ClaimReward(bool isDeepDive)
    {
        if (!CanClaimReward()) return null;
        var (day, rank) = (historyRankingData!.rankingInfo, historyRankingData.currentUser!.ranking);
        var reward = historyChallengeConfig!.GetReward(rank, isDeepDive);
        this.GetModel<ItemModel>().AddItems(reward, ItemReason.ChallengeRank);
        Record.SetRewardClaimed(day.date, true);
        Record.ClearLastChallengeDate();
        EventReportMgr.Report(GameReportEvents.daily_challenge_reward, new() { ["type"] = 0, ["level_Num"] = day.DayNumber, ["rank"] = rank });
        return reward;
    }

    /// <summary>For taking part, whatever the rank.</summary>
    public List<(int Item, int Count)> GetDailyReward() => [(ItemId.Coin, PlayRewardCoins), (ItemId.DoubleReward, PlayRewardMinutes)];

    public List<(int Item, string? Text)> GetDailyRewardStr() => [.. GetDailyReward().Select(gift => (gift.Item, Prize.AmountOf(gift.Item, gift.Count)))];

    /// <summary>The history day is over, but its ranking or its board has not come.</summary>
    private bool IsHistoryMissing => CanDownLoadHistory() && Record.lastChallengeDate is var day && day != todayChallengeConfig?.date
        && (day != historyRankingData?.rankingInfo.date || day != historyChallengeConfig?.date);

    private bool IsHistoryOver => historyChallengeConfig != null && todayChallengeConfig != null && historyChallengeConfig.date != todayChallengeConfig.date;

    /// <summary>The smallest date for a text that names no day.</summary>
    private static DateTime DateOf(string day) =>
        DateTime.TryParseExact(day, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : default;

    private void OnNetworkChange()
    {
        if (!CustomExtensions.GetInternetState()) return;
        if (inited) SendWaitingScores().Forget();
        else PullOnceUnlocked();
    }

    /// <summary>Those who cannot play it yet do not pay for it with their start.</summary>
    private void PullOnceUnlocked()
    {
        if (!inited && IsUnlocked) BeginPull();
    }

    private void BeginPull()
    {
        // In the next frame, when the other systems stand too.
        pull?.Kill();
        pull = Tween.Delay(0, () => Pull().Forget());

        async Task Pull() => inited = await TryGetAllData(showLoading: false);
    }

    /// <summary>A rank counts for the profile once its day is over.</summary>
    private void RecordBestRank()
    {
        if (!IsHistoryOver || todayRankingData == null || historyRankingData?.OwnRank is not { } rank) return;
        if (rank == 1) Record.SetDc1stMap(historyChallengeConfig!.date);
        if (Record.bestRankInt != 0 && rank >= Record.bestRankInt) return;
        Record.SetBestRankInt(historyRankingData.rankingInfo.date, rank);
        Record.SetBestRank(RankText.ToKeep(rank, historyChallengeConfig!.GetRankShowType(rank)));
    }
}
