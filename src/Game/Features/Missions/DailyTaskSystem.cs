using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the word missions, which this build has switched off.</summary>
public sealed partial class DailyTaskSystem : ISystem
{
    private const float FirstCheckSeconds = 1;

    private DailyTaskModel model = null!;
    private Tween? firstCheck;

    public static void LogDailyTaskState(int taskId, int state) =>
        EventReportMgr.S.ReportEvent(
            GameReportEvents.word_mission_state, new() { ["state"] = state, ["id"] = taskId }, EventPlatform.Firebase, single: false);

    public void OnInit()
    {
        model = this.GetModel<DailyTaskModel>();
        model.Refreshed += DropCards;
        RegisterTaskEvents();
        if (model.IsOpen()) firstCheck = Tween.Delay(FirstCheckSeconds, CheckDailyLogin);
    }

    public void OnDeinit()
    {
        firstCheck?.Kill();
        UnRegisterTaskEvents();
    }

    public bool HasCompletedGuide() => SaveDataMgr.S.GetData<GuideData>().IsComplete(DailyTaskModel.GuideName);

    /// <summary>Brings the missions up to date, and counts this day as played if it is not yet.</summary>
    public void CheckDailyLogin()
    {
        if (!model.IsUnlock()) return;
        model.CheckTaskRefresh();
        if (model.GetLastLoginDate() >= model.GetDailyStartTime()) return;
        model.SetLastLoginDate(model.GetServerTime());
        Advance(MissionTrigger.Login, 1);
    }

    /// <summary>Gives the reward of a mission that is done, once. Null when there is nothing to give.</summary>
    public (int Item, int Count)? Claim(int taskId)
    {
        if (!model.IsTaskClaimable(taskId) || model.GetSingleTaskConfig(taskId)?.reward1 is not [var item, var count, ..]) return null;
        this.GetModel<ItemModel>().AddItem(item, count, ItemReason.Mission);
        model.ClaimTaskReward(taskId);
        return (item, count);
    }

    public List<(int Item, int Count)> ClaimAll() => [.. model.GetAllClaimableTasks().Select(task => Claim(task.id)).OfType<(int, int)>()];

    /// <summary>How long the day's missions still last.</summary>
    public (string Text, int Seconds) GetNextDailyResetTime() => GetLeftTimeStr(model.GetDailyEndTime());

    public (string Text, int Seconds) GetNextWeeklyResetTime() => GetLeftTimeStr(model.GetWeeklyEndTime());

    public (string Text, int Seconds) GetResetTimeByType(TaskType taskType) =>
        taskType == TaskType.Weekly ? GetNextWeeklyResetTime() : GetNextDailyResetTime();

    public (string Text, int Seconds) GetLeftTimeStr(DateTime endTime)
    {
        var seconds = (int)(endTime - model.GetServerTime()).TotalSeconds;
        return (DateHelper.FormatLeftTimeTwo(seconds), seconds);
    }
}
