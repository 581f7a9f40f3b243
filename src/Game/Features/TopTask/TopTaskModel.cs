using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The race up a ladder of stages. It counts points from Monday to Thursday and cleared cards from Friday to Sunday; whenever
/// the weekday calls for the other kind, a new race begins.
/// </summary>
public sealed partial class TopTaskModel : IModel
{
    private const int PointsMode = 1;
    private const int CardsMode = 2;

    /// <summary>The race's clock is so far ahead of UTC.</summary>
    public const int ClockHours = 8;

    /// <summary>Stands for every stage until a race has its own.</summary>
    private static readonly TopTaskRewardConfigClass DefaultStage = new(1, 1, 1, PointsMode, 150, 150, 0, [ItemId.Coin, 50], [], [], []);

    private readonly EventRegister events = new(EnumEventSystem.S);

    private Dictionary<int, TopTaskRewardConfigClass>? stages;

    public enum TopTaskSubmitModel { Cards, Points }

    public bool CountsPoints => GetTopTaskSubmitModel() == TopTaskSubmitModel.Points;

    /// <summary>Points count until Friday, cards from then on until Monday.</summary>
    private bool ArePointsDue => EventWeek.IsFirstPart(GetServerTime());

    private static TopTaskData Race => SaveDataMgr.S.GetData<TopTaskData>();

    private static int CurLevel => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    public void OnInit() => events.Register(EventID.LevelPass, (_, _) => CheckTopTaskState());

    public void OnDeinit() => events.UnRegisterAll();

    public bool IsUnlock() => GetUnlockLevel() < CurLevel;

    /// <summary>The last level without a race.</summary>
    public int GetUnlockLevel() => Switches.TopTaskUnlockLevel;

    public DateTime GetServerTime() => GameClock.S.GetServerFixTime(ClockHours);

    public TopTaskSubmitModel GetTopTaskSubmitModel() => Race.Mode == PointsMode ? TopTaskSubmitModel.Points : TopTaskSubmitModel.Cards;

    /// <summary>
    /// Goes on with the saved race, whatever week it began in, unless the weekday calls for the other kind. A clock that shows another
    /// weekday before the race's end has been set back, and takes nothing away.
    /// </summary>
    public void CheckTopTaskState()
    {
        if (!IsUnlock()) return;
        if (Race.Mode != 0) UpdateRewardConfigByGroup(Race.Group);
        var mode = ArePointsDue ? PointsMode : CardsMode;
        if (mode != Race.Mode && (Race.Collections == 0 || GetServerTime() >= Race.EndTime)) StartRace(mode);
        if (mode == Race.Mode) Race.SetEndTime(GetNextEnd());
    }

    /// <summary>The group of a race that begins now. The race keeps it, however far the player gets meanwhile.</summary>
    public int GetCurRewradGroup(int mode) => TableMgr.S.tableCfg.GetDataConfig<TopTaskRewardGroup>().data.Values
        .FirstOrDefault(row => row.time == mode && row.level[0] <= CurLevel && CurLevel <= row.level[1])?.group ?? 1;

    public void UpdateRewardConfigByGroup(int group) => stages = TableMgr.S.tableCfg.GetDataConfig<TopTaskRewardConfig>().data.Values
        .Where(row => row.group == group).ToDictionary(row => row.stage);

    /// <summary>Beyond the last stage it is the last one; before the first there is none.</summary>
    public TopTaskRewardConfigClass? GetRewardConfig(int stage) => stages == null ? DefaultStage : stages.GetValueOrDefault(Math.Min(stage, stages.Count));

    public TopTaskRewardConfigClass GetCurRewardConfig() => GetRewardConfig(Race.Stage) ?? DefaultStage;

    public int GetRwardCount() => stages?.Count ?? 0;

    /// <summary>How far the player is within his stage. A race that is complete shows its last stage full.</summary>
    public (int Progress, int Target) GetProgress()
    {
        if (!IsUnlock()) return (0, 0);
        var row = GetCurRewardConfig();
        return (Math.Min(row.target + Race.Collections - row.total, row.target), row.target);
    }

    public bool HasCompletedCur() => GetRwardCount() < Race.Stage;

    internal DateTime GetNextEnd() => EventWeek.GetEnd(ArePointsDue, GetServerTime());

    private void StartRace(int mode)
    {
        TellLater(PayOwedStages().Values);
        Race.SetLastProgressActivityNode(Race.Stage);
        Race.SetMaxProgressActivityNode(Race.Stage);
        Race.SetStartData(mode, stage: 1, GetCurRewradGroup(mode), collections: 0);
        UpdateRewardConfigByGroup(Race.Group);
        EnumEventSystem.S.Send(EventID.TopTaskModeChange);
    }
}
