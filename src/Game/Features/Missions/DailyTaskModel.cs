using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// How the word missions stand, which this build has switched off. The day's missions are played one after another; those of the
/// week are all open at once.
/// </summary>
public sealed partial class DailyTaskModel : IModel
{
    public const string GuideName = "guide_dailyTask";

    private const int UnlockedState = 0;
    private const int ClaimedState = 2;

    private readonly List<DailyTaskConfigClass> currentDailyTasks = [], currentWeeklyTasks = [], allTasks = [];

    private DailyTaskData taskData = null!;

    private static DailyTaskConfig Table => TableMgr.S.tableCfg.GetDataConfig<DailyTaskConfig>();

    private static int Level => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    public void OnInit() => taskData = SaveDataMgr.S.GetData<DailyTaskData>();

    public bool IsOpen() => Switches.DailyTaskOpen;

    public bool IsUnlock() => IsOpen() && Level >= GetUnlockLevel();

    public int GetUnlockLevel() => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel(GuideName);

    public IReadOnlyList<DailyTaskConfigClass> GetAllTasks() => allTasks;

    public IReadOnlyList<DailyTaskConfigClass> GetCurrentDailyTasks() => currentDailyTasks;

    public IReadOnlyList<DailyTaskConfigClass> GetCurrentWeeklyTasks() => currentWeeklyTasks;

    public DailyTaskConfigClass? GetSingleTaskConfig(int taskId) => Table.Get(taskId);

    /// <summary>The day's mission that the player is at; null when he has done them all.</summary>
    public DailyTaskConfigClass? GetCurrentExecutingDailyTask()
    {
        if (!IsUnlock()) return null;
        CheckTaskRefresh();
        return currentDailyTasks.Find(task => IsTaskRunning(task.id));
    }

    public int GetTaskProgress(int taskId) => taskData.TaskProgress.GetValueOrDefault(taskId);

    public bool IsTaskCompleted(int taskId) => GetTaskProgress(taskId) >= Table.Get(taskId)?.target;

    public bool IsTaskRewardClaimed(int taskId) => taskData.ClaimedTasks.Contains(taskId);

    public bool IsTaskUnlocked(int taskId) => taskData.IsTaskUnlocked(taskId);

    public bool IsTaskRunning(int taskId) => IsTaskUnlocked(taskId) && !IsTaskCompleted(taskId);

    public bool IsTaskClaimable(int taskId) => IsTaskCompleted(taskId) && !IsTaskRewardClaimed(taskId);

    public bool HasUnclaimedRewards(TaskType taskType) =>
        (taskType == TaskType.Weekly ? taskData.CurrentWeeklyTasks : taskData.CurrentDailyTasks).Exists(IsTaskClaimable);

    public bool HasUnclaimedRewards() => HasUnclaimedRewards(TaskType.Daily) || HasUnclaimedRewards(TaskType.Weekly);

    /// <summary>The missions that are done and whose reward waits, the daily ones first.</summary>
    public List<DailyTaskConfigClass> GetAllClaimableTasks() => allTasks.FindAll(task => IsTaskClaimable(task.id));

    public List<string> GetSubmittedWordsForTask(int taskId) => taskData.GetSubmittedWords(taskId);

    public bool HasSubmittedWordInThisTask(int taskId, string word) => GetSubmittedWordsForTask(taskId).Contains(word);

    public void AddSubmittedWord(int taskId, string word) => taskData.AddSubmittedWord(taskId, word);

    public void UpdateTaskProgress(int taskId, int progress) => taskData.SetProgress(taskId, progress);

    public void CompleteTask(int taskId)
    {
        if (taskData.TryComplete(taskId)) UnlockNextTask(taskId);
    }

    public void UnlockNextTask(int completedTaskId)
    {
        var next = GetNextTaskId(completedTaskId);
        if (next <= 0) return;
        taskData.UnlockTask(next);
        DailyTaskSystem.LogDailyTaskState(next, UnlockedState);
    }

    /// <summary>Only records the claim; <see cref="DailyTaskSystem.Claim"/> gives the reward.</summary>
    public void ClaimTaskReward(int taskId)
    {
        if (!taskData.TryClaim(taskId)) return;
        new TaskRewardClaimed(taskId).Send();
        DailyTaskSystem.LogDailyTaskState(taskId, ClaimedState);
    }

    /// <summary>-1 for the last of its list, and for one that is in none.</summary>
    public int GetNextTaskId(int taskId)
    {
        var index = GetTaskIndex(taskId);
        return index < 0 ? -1 : GetTaskList(taskId)!.Skip(index + 1).FirstOrDefault(-1);
    }

    /// <summary>The ids of the present missions of its kind.</summary>
    public List<int>? GetTaskList(int taskId) => (TaskType?)Table.Get(taskId)?.task_type switch
    {
        null => null,
        TaskType.Daily => taskData.CurrentDailyTasks,
        _ => taskData.CurrentWeeklyTasks,
    };

    public int GetTaskIndex(int taskId) => GetTaskList(taskId)?.IndexOf(taskId) ?? -1;
}
