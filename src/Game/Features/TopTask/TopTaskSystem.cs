using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Counts what the player does for the race, and moves him up its ladder. The stages are paid when he comes home.</summary>
public sealed class TopTaskSystem : ISystem
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    private static TopTaskData Race => SaveDataMgr.S.GetData<TopTaskData>();

    private TopTaskModel Model => this.GetModel<TopTaskModel>();

    public void OnInit() =>
        events.Register(EventID.TopTaskModeChange, (_, _) => Report(GameReportEvents.top_task_unlock, Model.GetCurRewardConfig()));

    public void OnDeinit() => events.UnRegisterAll();

    /// <summary>The score of a level, for a race about points.</summary>
    public void TrySubmitPoints(int points, float multiple)
    {
        if (Model.CountsPoints) AddCollections(points, multiple);
    }

    /// <summary>Cleared cards, for a race about cards.</summary>
    public void TrySubmitCards(int cards, float multiple)
    {
        if (!Model.CountsPoints) AddCollections(cards, multiple);
    }

    public void AddCollections(int collections, float multiple)
    {
        if (!Model.IsUnlock() || Model.HasCompletedCur()) return;
        Race.AddCollections(collections, multiple);
        WrapStageWithCollections();
    }

    /// <summary>Passes every stage whose total is reached; what is left over counts for the next.</summary>
    public void WrapStageWithCollections()
    {
        while (!Model.HasCompletedCur() && Model.GetRewardConfig(Race.Stage) is { } row && Race.Collections >= row.total)
        {
            Race.SetStage(Race.Stage + 1);
            Report(GameReportEvents.top_task_reward, row);
            new TopTaskGetStageReward(row).Send();
        }
    }

    /// <summary>A race that has run out gives way to the next one here.</summary>
    public string GetLeftTimeStr()
    {
        Model.CheckTopTaskState();
        return DateHelper.FormatLeftTimeTwo((int)(Model.GetNextEnd() - Model.GetServerTime()).TotalSeconds);
    }

    internal static void Report(string name, TopTaskRewardConfigClass row) => EventReportMgr.S.ReportEvent(
        name, new() { ["group"] = row.group, ["id"] = row.stage, ["count_type"] = row.count_type }, EventPlatform.Firebase, single: false);
}
