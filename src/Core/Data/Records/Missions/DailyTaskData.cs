/*
 * Records which word missions are current and how far each has come. Daily and weekly missions
 * share one set of progress, completion, claim, unlock and word collections, keyed by mission id
 * alone; just the two current lists tell them apart. A refresh first wipes what is held under the
 * outgoing ids, then installs the new list. After that a mission gathers words and progress, is
 * completed and is claimed, each through its own call, and this class does not enforce that order.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The word missions of the day and of the week.</summary>
public sealed class DailyTaskData : IDataClass
{
    public Dictionary<int, int> TaskProgress { get; set; } = [];

    /// <summary>
    /// Holds daily and weekly ids together; TryComplete keeps an id from entering twice.
    /// </summary>
    public List<int> CompletedTasks { get; set; } = [];

    /// <summary>Missions whose reward was claimed.</summary>
    public List<int> ClaimedTasks { get; set; } = [];

    public List<int> CurrentDailyTasks { get; set; } = [];

    public List<int> CurrentWeeklyTasks { get; set; } = [];

    /// <summary>Unix seconds; 0 for never.</summary>
    public long LastDailyRefreshTimestamp { get; set; }

    /// <inheritdoc cref="LastDailyRefreshTimestamp"/>
    public long LastWeeklyRefreshTimestamp { get; set; }

    /// <inheritdoc cref="LastDailyRefreshTimestamp"/>
    public long LastLoginTimestamp { get; set; }

    public List<int> UnlockedTasks { get; set; } = [];

    /// <summary>The words that counted towards each mission.</summary>
    public Dictionary<int, List<string>> TaskSubmittedWords { get; set; } = [];

    /// <summary>Puts new missions in place; they unlock one after another.</summary>
    public void RefreshDailyTasks(List<int> tasks, DateTime time)
    {
        // Must run while CurrentDailyTasks still holds the old ids. It also comes before the
        // unlocking below, so a mission drawn again starts locked and from nothing.
        Forget(CurrentDailyTasks);
        CurrentDailyTasks = Changed(tasks);
        LastDailyRefreshTimestamp = DateHelper.GetTimeStampSec(time);
        // With missions 4, 5 and 6 just 4 is unlocked here, and 5 and 6 wait for UnlockTask. An
        // empty list unlocks none.
        UnlockedTasks.AddRange(tasks.Take(1));
    }

    /// <summary>Puts new missions in place, all of them unlocked.</summary>
    public void RefreshWeeklyTasks(List<int> tasks, DateTime time)
    {
        Forget(CurrentWeeklyTasks);
        CurrentWeeklyTasks = Changed(tasks);
        LastWeeklyRefreshTimestamp = DateHelper.GetTimeStampSec(time);
        UnlockedTasks.AddRange(tasks);
    }

    /// <summary>
    /// Overwrites the stored value, so the caller passes the new total and not an increment.
    /// Completion is not derived from it.
    /// </summary>
    public void SetProgress(int taskId, int progress) => TaskProgress[taskId] = Changed(progress);

    /// <summary>False when it was complete before.</summary>
    public bool TryComplete(int taskId) => TryAdd(CompletedTasks, taskId);

    /// <summary>False when it was claimed before.</summary>
    public bool TryClaim(int taskId) => TryAdd(ClaimedTasks, taskId);

    public bool IsTaskUnlocked(int taskId) => UnlockedTasks.Contains(taskId);

    public void UnlockTask(int taskId) => TryAdd(UnlockedTasks, taskId);

    /// <summary>
    /// Creates and stores an empty list on first use, so the result is never null and words added
    /// to it stay in the record.
    /// </summary>
    public List<string> GetSubmittedWords(int taskId)
    {
        if (!TaskSubmittedWords.TryGetValue(taskId, out var words)) TaskSubmittedWords[taskId] = words = Changed(new List<string>());
        return words;
    }

    /// <summary>
    /// Does not look for the word first: one given twice is stored twice.
    /// </summary>
    public void AddSubmittedWord(int taskId, string word) => GetSubmittedWords(taskId).Add(Changed(word));

    /// <summary>
    /// Empties the list in place, so a caller that holds it from GetSubmittedWords sees it empty
    /// too.
    /// </summary>
    public void ClearSubmittedWords(int taskId)
    {
        if (TaskSubmittedWords.TryGetValue(taskId, out var words)) Changed(words).Clear();
    }

    /// <summary>
    /// Looks through the current missions of one kind; a type other than Weekly is taken as daily.
    /// </summary>
    public bool HasUnclaimedRewards(TaskType type) => (type == TaskType.Weekly ? CurrentWeeklyTasks : CurrentDailyTasks)
        .Exists(task => CompletedTasks.Contains(task) && !ClaimedTasks.Contains(task));

    public DateTime GetLastDailyRefreshTime() => ToTime(LastDailyRefreshTimestamp);

    public DateTime GetLastWeeklyRefreshTime() => ToTime(LastWeeklyRefreshTimestamp);

    public DateTime GetLastLoginTime() => ToTime(LastLoginTimestamp);

    public void SetLastLoginTime(DateTime time) => LastLoginTimestamp = Changed(DateHelper.GetTimeStampSec(time));

    /// <summary>
    /// The lists serve as sets: an id already present leaves the list untouched and gives false,
    /// which lets a caller act on the first time alone.
    /// </summary>
    private bool TryAdd(List<int> tasks, int taskId)
    {
        if (tasks.Contains(taskId)) return false;
        tasks.Add(Changed(taskId));
        return true;
    }

    /// <summary>
    /// Drops each trace of the given missions from the shared collections. Ids without an entry are
    /// passed over, and missions of the other kind keep theirs.
    /// </summary>
    private void Forget(List<int> tasks)
    {
        foreach (var task in tasks)
        {
            TaskProgress.Remove(task);
            CompletedTasks.Remove(task);
            ClaimedTasks.Remove(task);
            UnlockedTasks.Remove(task);
            TaskSubmittedWords.Remove(task);
        }
    }

    /// <summary>
    /// Keeps "never" apart from a real moment: 0 becomes DateTime's default, in year 1, rather than
    /// the start of 1970.
    /// </summary>
    private static DateTime ToTime(long seconds) => seconds == 0 ? default : DateHelper.GetUTCZoneDateTimeFromStampSec(seconds);
}
