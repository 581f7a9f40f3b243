using static MainGame.GameReportEvents;

namespace MainGame;

internal sealed partial class PlayReports
{
    private const int NoGoalYet = 2;
    private const int NoStarsYet = 4;

    /// <summary>A run begins.</summary>
    public void ReportBegin(bool isResumed)
    {
        if (run.IsDailyChallenge) ReportEvent_GameStart(firstTime: false, bonus: 0, stars: isResumed ? 1 : 0);
        else if (run.gamePlayType == GamePlayType.Normal) ReportRoadStart(isResumed);
        Report(vibration_state, [("state", SaveDataMgr.S.GetData<SettingData>().isVibrate ? "1" : "0")]);
    }

    /// <summary>Going on with the player's next level is no new start.</summary>
    private void ReportRoadStart(bool isResumed)
    {
        var levels = GamePanel.Levels;
        var record = levels.GetLevelData(run.level);
        if (run.level != levels.GetCurLevel())
        {
            ReportEvent_GameStart(firstTime: false, record.Bonus ? 1 : 0, record.Star);
            Report(Game_Old_Start, [("Level_Num", record.Level), ("Level_Language", Language), ("Level_Stars", record.Star), ("Level_Bonus", $"{record.Bonus}")]);
            return;
        }
        if (!isResumed) ReportEvent_GameStart(firstTime: !record.ReportNewStart, NoGoalYet, NoStarsYet);
        if (record.ReportNewStart) return;
        levels.SetStartTime(run.level);
        Report(Game_New_Start, [("Level_Num", run.level), ("Level_Language", Language), ("Level_Coins", Coins), ("Cloud_Label", run.config.label ?? "")]);
        levels.SetReportNewStart(run.level);
    }

    /// <param name="firstTime">The current level is dealt for the first time.</param>
    /// <param name="bonus">Whether the goal was won before; 2 for the current level.</param>
    /// <param name="stars">The stars won before; 4 for the current level.</param>
    private void ReportEvent_GameStart(bool firstTime, int bonus, int stars) => Report(Game_Start, [
        ("Level_Num", LevelNumber), ("First_Time", firstTime ? 1 : 0), ("Coins", Coins), ("Method", run.Entry.Method), ("Language", Language),
        ("Bonus_Goal", bonus), ("Stars", stars), ("win_streak", HasStreak ? GetStreak() : 0), ("dc", Dc),
    ]);
}
