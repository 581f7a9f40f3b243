using TableDataConfig;

namespace MainGame;

/// <summary>The word missions, which this build has switched off, and the topics of words, which daily challenges ask for too.</summary>
public sealed class DailyTaskModel : IModel
{
    private const int ResetHour = 8;

    private HashSet<(int Group, string Word)>? enWordGroups;

    public bool IsOpen() => Switches.DailyTaskOpen;

    public bool IsUnlock() => false;

    public int GetUnlockLevel() => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel("guide_dailyTask");

    /// <summary>The missions that are done and whose reward waits, the daily ones first.</summary>
    public List<DailyTaskConfigClass> GetAllClaimableTasks()
    {
        var record = SaveDataMgr.S.GetData<DailyTaskData>();
        var rows = record.CurrentDailyTasks.Concat(record.CurrentWeeklyTasks).Select(TableMgr.S.tableCfg.GetDataConfig<DailyTaskConfig>().Get);
        return [.. rows.OfType<DailyTaskConfigClass>().Where(row => record.TaskProgress.GetValueOrDefault(row.id) >= row.target && !record.ClaimedTasks.Contains(row.id))];
    }

    public DateTime GetServerTime() => GameClock.S.GetServerFixTime(0);

    /// <summary>When the day's missions give way to new ones, in UTC.</summary>
    public DateTime GetDailyEndTime()
    {
        var now = GetServerTime();
        var reset = now.Date.AddHours(ResetHour);
        return now > reset ? reset.AddDays(1) : reset;
    }

    /// <summary>Whether an English word, or the word that it is a form of, belongs to a topic.</summary>
    public bool IsWordInGroup(string word, int groupId)
    {
        enWordGroups ??= [.. TableMgr.S.tableCfg.GetDataConfig<ENWordGroup>().data.Values
            .SelectMany(row => row.deform.Prepend(row.words).Select(form => (row.group, form)))];
        return enWordGroups.Contains((groupId, word.ToUpperInvariant()));
    }

    /// <summary>The first of the words that belongs to the topic, or else the first of all.</summary>
    public string TryGetGroupWord(IReadOnlyList<string> words, IReadOnlyList<string>? ignoreWords, int groupId) =>
        words.FirstOrDefault(word => ignoreWords?.Contains(word) != true && IsWordInGroup(word, groupId), words[0]);
}
