using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>When missions give way to new ones, and to which. All times are the server's UTC.</remarks>
public sealed partial class DailyTaskModel
{
    private const int ResetHour = 8;
    private const int MostDailyTasks = 10;

    /// <summary>Stands in the table, but is never drawn.</summary>
    private const int TopTaskMission = 14;

    /// <summary>The missions of a kind have given way to new ones.</summary>
    public event Action<TaskType>? Refreshed;

    public static DateTime GetNextDailyResetTime(DateTime now, bool addNext)
    {
        var reset = now.Date.AddHours(ResetHour);
        return addNext && now > reset ? reset.AddDays(1) : reset;
    }

    /// <summary>The end of Sunday on the daily clock, which is a Monday morning in UTC.</summary>
    public static DateTime GetNextSundayResetTime(DateTime now, bool addNext)
    {
        var days = (8 - (int)now.DayOfWeek) % 7;
        if (days == 0 && addNext && now.Hour >= ResetHour) days = 7;
        return now.Date.AddDays(days).AddHours(ResetHour);
    }

    public DateTime GetServerTime() => GameClock.S.GetServerFixTime(0);

    public DateTime GetDailyStartTime() => GetServerTime().AddHours(-ResetHour).Date.AddHours(ResetHour);

    public DateTime GetDailyEndTime() => GetNextDailyResetTime(GetServerTime(), addNext: true);

    public DateTime GetWeeklyEndTime() => GetNextSundayResetTime(GetServerTime(), addNext: true);

    public DateTime GetLastDailyRefreshTime() => taskData.GetLastDailyRefreshTime();

    public DateTime GetLastWeeklyRefreshTime() => taskData.GetLastWeeklyRefreshTime();

    public DateTime GetLastLoginDate() => taskData.GetLastLoginTime();

    public void SetLastLoginDate(DateTime date) => taskData.SetLastLoginTime(date);

    /// <summary>Replaces the missions whose time is over. A clock that is put back brings none back.</summary>
    public void CheckTaskRefresh()
    {
        if (!IsUnlock()) return;
        var (day, week) = (GetDailyStartTime(), GetWeeklyEndTime().AddDays(-7));
        if (GetLastDailyRefreshTime() < day) RefreshDailyTasks(day);
        if (GetLastWeeklyRefreshTime() < week) RefreshWeeklyTasks(week);
        if (allTasks.Count == 0) UpdateTaskList();
    }

    /// <summary>Draws one mission of each rank, the same for all players on a date.</summary>
    public void RefreshDailyTasks(DateTime refreshTime)
    {
        var ranks = RowsOf(TaskType.Daily).Where(row => row.unlock_level < Level && row.id != TopTaskMission).GroupBy(row => row.rank);
        // What the game draws afterwards must not follow from the date.
        var seedAfter = RandomHelper.CalSeed(RandomHelper.seed);
        RandomHelper.seed = refreshTime.Year * 10000 + refreshTime.Month * 100 + refreshTime.Day;
        List<int> drawn = [.. ranks.Take(MostDailyTasks).Select(rank => rank.ElementAt(RandomHelper.Range(0, rank.Count())).id)];
        RandomHelper.seed = seedAfter;
        taskData.RefreshDailyTasks(drawn, refreshTime);
        UpdateTaskList();
        Refreshed?.Invoke(TaskType.Daily);
    }

    public void RefreshWeeklyTasks(DateTime refreshTime)
    {
        taskData.RefreshWeeklyTasks([.. RowsOf(TaskType.Weekly).Where(row => row.unlock_level <= Level).Select(row => row.id)], refreshTime);
        UpdateTaskList();
        Refreshed?.Invoke(TaskType.Weekly);
    }

    /// <summary>Finds the rows of the saved missions; one that the table no longer has is left out.</summary>
    public void UpdateTaskList()
    {
        Fill(currentDailyTasks, taskData.CurrentDailyTasks);
        Fill(currentWeeklyTasks, taskData.CurrentWeeklyTasks);
        Fill(allTasks, taskData.CurrentDailyTasks.Concat(taskData.CurrentWeeklyTasks));

        static void Fill(List<DailyTaskConfigClass> rows, IEnumerable<int> ids)
        {
            rows.Clear();
            rows.AddRange(ids.Select(Table.Get).OfType<DailyTaskConfigClass>());
        }
    }

    private static IEnumerable<DailyTaskConfigClass> RowsOf(TaskType type) =>
        Table.data.Values.Where(row => row.task_type == (int)type).OrderBy(row => row.rank);
}
