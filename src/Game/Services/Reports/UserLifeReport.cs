using ZendaFramework;

namespace MainGame;

/// <summary>Counts the days on which the game is open and the seconds of each, by the device's clock, and reports both.</summary>
public sealed class UserLifeReport
{
    private const int Minute = 60;

    private static readonly int[] FirstDayMinutes = [60, 50, 40, 35, 30, 25, 20];

    private readonly GameData gameData;
    private int secondsSinceReport;
    private int lastMilestone;

    public UserLifeReport(GameData gameData)
    {
        this.gameData = gameData;
        ReportUserLabel();
    }

    private bool IsNewDay => gameData.LastReportTime.Date < DateHelper.GetToday();

    public void ReportUserLabel()
    {
        var today = DateHelper.GetToday();
        gameData.FristReportTime = today;
        if (gameData.LastReportTime == default) BeginDay(lifeDay: 1, activeDay: 1);
        else if (IsNewDay)
        {
            (gameData.OpenSec, secondsSinceReport) = (0, 0);
            BeginDay((today - gameData.installTime.Date).Days + 1, gameData.OpenDayCount + 1);
        }
        if (gameData.LastReportTime > DateHelper.GetNow()) Log.logRed("用户回调时间!!!");
    }

    /// <summary>One second was played.</summary>
    public void AddSeconds()
    {
        if (GameUtility.IsFirstDay()) ReportMilestone();
        if (IsNewDay)
        {
            ReportUserLabel();
            return;
        }
        // Not marked as a change, or the record would be written every second.
        gameData.openSecDic[DateHelper.GetToday()] = ++gameData.openSec;
        if (++secondsSinceReport <= Minute) return;
        secondsSinceReport = 0;
        Save();
        ReportPlayTime();
    }

    /// <summary>Has the counted seconds written. That happens by itself once a minute, and with every other change of the record.</summary>
    public void Save() => gameData.SetDataDirty();

    private void BeginDay(int lifeDay, int activeDay)
    {
        (gameData.LastReportTime, gameData.OpenDayCount) = (DateHelper.GetToday(), activeDay);
        EventReportMgr.Report(GameReportEvents.user_label, new() { ["lifecycle_days"] = lifeDay, ["active_days"] = activeDay });
    }

    private void ReportMilestone()
    {
        foreach (var minutes in FirstDayMinutes)
        {
            if (gameData.openSec <= minutes * Minute) continue;
            if (minutes != lastMilestone) EventReportMgr.Report($"Time_Day0_{minutes}", single: true);
            lastMilestone = minutes;
            return;
        }
    }

    private void ReportPlayTime()
    {
        var (minutes, today) = (gameData.openSec / Minute, DateHelper.GetToday());
        if (GameUtility.IsFirstDay()) EventReportMgr.Report(GameReportEvents.day0_play_time, "D0_level_time", minutes);
        EventReportMgr.Report(GameReportEvents.play_time, "app_time", minutes);
        EventReportMgr.Report(GameReportEvents.daily_play_time, new() { ["app_time"] = minutes, ["date"] = today.Year * 10000 + today.Month * 100 + today.Day });
    }
}
