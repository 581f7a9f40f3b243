using System.Globalization;
using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <summary>Begins a run of the island race, counts its levels, ends it and pays the winner.</summary>
public sealed partial class IslandRushSystem : ISystem
{
    public const string ActivityIdPrefix = "island_rush_";

    private readonly EventRegister events = new(EnumEventSystem.S);

    private enum Result { Failed, Expired, Claimed }

    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static IslandRushData Record => SaveDataMgr.S.GetData<IslandRushData>();

    private IslandRushModel Model => this.GetModel<IslandRushModel>();

    public void OnInit()
    {
        events.Register(EventID.OnApplicationContinue, (_, _) => CheckAndUpdateActivityStatus());
        // A quick player can open a level over the map. Left there, it would keep the one from opening that shows what the level has changed.
        events.Register(EventID.Pool_Gamepanel_Add, (_, _) => UIMgr.S.ClosePanel<IslandRushPanel>());
        CheckAndUpdateActivityStatus();
        // Older versions kept the number, also while the free retry was open that was to better it.
        if (Record.unsettledStars is >= 0 and < LevelStars.All && Levels.FindRetry() != null) DropResult();
        if (IsParticipating() && Record.unsettledStars is { } stars) CountLevel(stars);
    }

    public void OnDeinit() => events.UnRegisterAll();

    public void CheckAndUpdateActivityStatus() => Model.GetActivityStatus();

    public IslandRushStatusInfo GetActivityStatusInfo() => Model.GetStatusInfo();

    public bool IsParticipating() => Model.IsParticipating();

    /// <summary>False while a run or a rest is under way.</summary>
    /// <param name="requiredLevels">Below 1 for the usual number.</param>
    public bool StartParticipation(int requiredLevels = -1)
    {
        if (!Model.CanParticipate()) return false;
        var (id, levels) = (GenerateActivityId(), requiredLevels < 1 ? Model.GetDefaultRequiredLevels() : requiredLevels);
        Model.StartParticipation(id, levels);
        InitializeSession(Model.GetInitialBotCount());
        new IslandRushStarted(id, levels).Send();
        return true;
    }

    public string GenerateActivityId() => ActivityIdPrefix + Model.ZoneTime.ToString("yyyyMMdd_HHmmss", CultureInfo.InvariantCulture);

    public void DoLevelPass()
    {
        if (TakesResult()) PassLevel();
    }

    public void DoLevelFail()
    {
        if (TakesResult()) FailLevel();
    }

    /// <summary>Ends a run whose time is over.</summary>
    public void HandleActivityExpiration()
    {
        Report(Result.Expired);
        Model.HandleActivityExpiration();
    }

    public void ForceEndActivity()
    {
        Model.ForceResetActivity();
        EnumEventSystem.S.Send(EventID.IslandRushEnded);
    }

    /// <summary>The share that waits for the winner; 0 when none does.</summary>
    public int GetRewardCoins() =>
        Model.HasCompletedButNotClaimed() && Record.participationHistory.GetValueOrDefault(Record.currentActivityId) is { success: true } run ? run.rewardCoins : 0;

    /// <summary>Pays the share and records that in the same frame, so that neither is saved without the other.</summary>
    /// <param name="from">Where on the screen the coins fly from.</param>
    public void PayShare(Vector2 from)
    {
        var coins = GetRewardCoins();
        if (coins < 1) return;
        ClaimRewards(coins);
        this.GetModel<ItemModel>().AddCoin(coins, ItemReason.IslandRushShare, flyNum: 1, new(from, 0));
    }

    /// <summary>Records the claim; the rest begins.</summary>
    public void ClaimRewards(int coins)
    {
        if (coins < 1) return;
        Report(Result.Claimed, coins);
        Model.ClaimRewards();
        new IslandRushRewardClaimed(coins).Send();
    }

    private void PassLevel()
    {
        Model.OnLevelPassed();
        EliminateBotsForLevel();
        new IslandRushProgressUpdated(Record.currentProgress, Record.totalRequiredLevels).Send();
    }

    private void FailLevel()
    {
        EliminateBotsForLevel();
        Report(Result.Failed);
        Model.OnLevelFailed();
        new IslandRushCompleted(false).Send();
    }

    /// <summary>Whether a level's result changes the run. One that comes too late ends it.</summary>
    private bool TakesResult()
    {
        if (!IsParticipating() || Model.HasCompletedButNotClaimed()) return false;
        if (!Model.IsActivityExpired()) return true;
        HandleActivityExpiration();
        new IslandRushCompleted(false, Record.currentProgress, Record.remainingBots).Send();
        return false;
    }

    private static void Report(Result result, int coins = 0) => EventReportMgr.S.ReportEventByConfig(
        GameReportEvents.island_rush_result, new() { ["result"] = (int)result, ["island_rush_state"] = Record.currentProgress, ["share_coins"] = coins });
}
