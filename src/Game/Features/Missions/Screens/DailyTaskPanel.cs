/*
 * Shows the daily and the weekly missions on two tabs, with a countdown, red dots and buttons to
 * claim rewards. Opening or switching goes through ShowTab, which brings the missions up to date,
 * notes when the shown ones end and redraws. A loop then ticks each second until that end, when
 * the panel closes itself. Rows read the model as they are drawn and report taps to
 * OnTaskButtonClick; claims go through DailyTaskSystem, and RefreshUI follows.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;
using static MainGame.DailyTaskItem;

namespace MainGame;

/// <summary>The missions of the day and of the week.</summary>
[UIInfoConfig(nameof(DailyTaskPanel))]
public sealed class DailyTaskPanel : AbstractPanel
{
    public const string FromHome = "home", FromGame = "game";

    [Bound] private readonly Toggle togDaily = null!, togWeekly = null!;
    [Bound] private readonly Node dailyRedDot = null!, weeklyRedDot = null!;
    [Bound("SafeArea/Center/Time/Label")] private readonly MyText txtTime = null!;
    [Bound] private readonly USimpleListView dailyContent = null!, weeklyContent = null!;
    [Bound] private readonly MyButton closeBtn = null!, btnClaimAll = null!;

    private TaskType currentTaskType = TaskType.Daily;
    private string fromWhere = "";

    /// <summary>When the missions on the screen end. A clock that jumps past that never shows the countdown's zero.</summary>
    private DateTime shownUntil;

    private DailyTaskModel Model => this.GetModel<DailyTaskModel>();

    private DailyTaskSystem Missions => this.GetSystem<DailyTaskSystem>();

    private bool IsWeekly => currentTaskType == TaskType.Weekly;

    /// <param name="fromWhere">Where the player comes from: <see cref="FromHome"/> or <see cref="FromGame"/>.</param>
    public static void Open(string fromWhere) => UIMgr.S.OpenPanel<DailyTaskPanel>(fromWhere);

    public void SwitchTab(TaskType taskType)
    {
        // RefreshUI sets the toggle of the current tab itself; ignoring the type already shown
        // keeps that from starting another switch.
        if (taskType == currentTaskType) return;
        currentTaskType = taskType;
        AudioHelper.PlaySound(1);
        ShowTab();
        // The two tabs end at different times, so the label is redone at once instead of showing
        // the other tab's time until the next tick.
        RefreshTime();
    }

    /// <summary>Null while it is out of view.</summary>
    public DailyTaskItem? GetFirstDailyTaskItemRoot() => dailyContent.GetCellRootByIndex(0)?.Get<DailyTaskItem>();

    /// <inheritdoc cref="GetFirstDailyTaskItemRoot"/>
    public DailyTaskItem? GetFirstWeeklyTaskItemRoot() => weeklyContent.GetCellRootByIndex(0)?.Get<DailyTaskItem>();

    protected override void AddEvent()
    {
        togDaily.Changed += isOn => OnTab(isOn, TaskType.Daily);
        togWeekly.Changed += isOn => OnTab(isOn, TaskType.Weekly);
        dailyContent.SetCellRenderAction((cell, index) => OnTaskItemRender(cell, Model.GetCurrentDailyTasks()[index]));
        weeklyContent.SetCellRenderAction((cell, index) => OnTaskItemRender(cell, Model.GetCurrentWeeklyTasks()[index]));
        OnClick(btnClaimAll, OnClaimAllClick);
        OnClick(closeBtn, OnBtnClose);
        RegisterEvent(EventID.TaskProgressUpdated, (_, _) => RefreshUI());
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        fromWhere = ListHelper.TryGet(args, 0, FromHome);
        ShowTab();
        // Must follow ShowTab: the first tick runs at once and compares with shownUntil, which
        // ShowTab sets. Unset, it would count as long past and close the panel.
        CountDown().Forget();
    }

    private static void LogDailyTaskClick(int taskId, int type) =>
        EventReportMgr.S.ReportEvent(
            GameReportEvents.word_mission_click, new() { ["type"] = type, ["id"] = taskId }, EventPlatform.Firebase, single: false);

    private void OnTab(bool isOn, TaskType taskType)
    {
        if (isOn) SwitchTab(taskType);
    }

    private void ShowTab()
    {
        // Comes first because it may replace the missions and count the day's login; the end time
        // and the lists are read after that.
        Missions.CheckDailyLogin();
        shownUntil = IsWeekly ? Model.GetWeeklyEndTime() : Model.GetDailyEndTime();
        RefreshUI();
    }

    private async Task CountDown()
    {
        while (RefreshTime()) await WaitForSeconds(1);
    }

    /// <summary>False when the time is over, and the screen has closed.</summary>
    private bool RefreshTime()
    {
        var (text, seconds) = Missions.GetLeftTimeStr(shownUntil);
        // Seconds are cut to whole numbers, so with 0.9 left the value is 0 and the panel closes.
        // The false result also ends the loop in CountDown.
        if (seconds < 1)
        {
            CloseSelfPanel();
            return false;
        }
        txtTime.Value = text;
        // The weekly tab can stay open past the end of a day, so each tick checks for the new day
        // and counts its login.
        Missions.CheckDailyLogin();
        return true;
    }

    private void RefreshUI()
    {
        UpdateTabIndicators();
        UpdateClaimAllButton();
    }

    private void UpdateTabIndicators()
    {
        (IsWeekly ? togWeekly : togDaily).Set(true, tells: false);
        dailyContent.Node.Active = !IsWeekly;
        weeklyContent.Node.Active = IsWeekly;
        // Only the visible list gets its count; the other one catches up when its tab is shown.
        // The red dots cover both kinds, whichever tab is open.
        if (IsWeekly) weeklyContent.SetDataCount(Model.GetCurrentWeeklyTasks().Count);
        else dailyContent.SetDataCount(Model.GetCurrentDailyTasks().Count);
        dailyRedDot.Active = Model.HasUnclaimedRewards(TaskType.Daily);
        weeklyRedDot.Active = Model.HasUnclaimedRewards(TaskType.Weekly);
    }

    private void UpdateClaimAllButton()
    {
        btnClaimAll.Interactable = Model.HasUnclaimedRewards();
        btnClaimAll.SetColor(btnClaimAll.Interactable ? "green" : "grey");
    }

    private void OnTaskItemRender(Node cell, DailyTaskConfigClass task)
    {
        // From inside a level no button leads away.
        var mode = fromWhere == FromGame && Model.IsTaskRunning(task.id) ? ButtonDisplayMode.ForceInProgress : ButtonDisplayMode.Auto;
        // Only a running mission is forced to in-progress, so a finished one can still be claimed
        // from inside a level. A mission without a word_type passes null, which tells the row that
        // it has no words to show.
        cell.Get<DailyTaskItem>()!.SetData(
            task, Model.GetTaskProgress(task.id), Model.IsTaskRewardClaimed(task.id), isLocked: !Model.IsTaskUnlocked(task.id),
            OnTaskButtonClick, mode, task.word_type == "" ? null : Model.GetSubmittedWordsForTask(task.id));
    }

    private void OnTaskButtonClick(int taskId, TaskButtonType buttonType)
    {
        if (buttonType == TaskButtonType.Go) GoTo((MissionPlace)Model.GetSingleTaskConfig(taskId)!.go_to);
        if (buttonType == TaskButtonType.Claim) ClaimTaskReward(taskId);
        // The enum's own number is reported, Go as 1 and Claim as 2, but Locked as 0 instead of 4.
        // Reordering TaskButtonType would change what the reports mean.
        LogDailyTaskClick(taskId, buttonType == TaskButtonType.Locked ? 0 : (int)buttonType);
    }

    private void GoTo(MissionPlace place)
    {
        // Null when no home panel is found; Level and Wheel then do nothing. Level closes this
        // panel only if the callback says that the player went on, and Nowhere matches no case.
        var home = UIMgr.S.FindPanel<HomePanel>();
        switch (place)
        {
            case MissionPlace.Level:
                home?.ForceOpenLevelPanel(wentOn =>
                {
                    if (wentOn) UIMgr.S.ClosePanel<DailyTaskPanel>();
                });
                break;
            case MissionPlace.DailyChallenge:
                DailyChallengePanel.Open();
                break;
            case MissionPlace.Wheel:
                home?.Spin_HomePanel_Spin.OnSpinBtn();
                break;
            case MissionPlace.Shop:
                UIMgr.S.OpenPanel<ShopPanel>();
                break;
        }
    }

    private void ClaimTaskReward(int taskId)
    {
        // Claim returns null for a mission that is unfinished or already claimed, so a repeated
        // tap gives no second reward and no sound.
        if (Missions.Claim(taskId) is not { } reward) return;
        AudioHelper.PlaySound(1);
        ShowRewards([reward]);
    }

    private void OnClaimAllClick() => ShowRewards(Missions.ClaimAll());

    /// <summary>
    /// A claim sends TaskRewardClaimed, which this panel does not listen for, so the redraw is done
    /// here. It runs for an empty list too, when no reward panel opens.
    /// </summary>
    private void ShowRewards(List<(int Item, int Count)> rewards)
    {
        if (rewards.Count > 0) RewardPanel.Open(rewards, close: null);
        RefreshUI();
    }

    private void OnBtnClose()
    {
        AudioHelper.PlaySound(2);
        CloseSelfPanel("Close", 0);
    }
}
