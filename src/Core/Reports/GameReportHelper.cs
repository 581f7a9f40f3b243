using ZendaFramework;

namespace MainGame;

/// <summary>Reports the levels that mark a player's way, some of them only in his first days.</summary>
public static class GameReportHelper
{
    private static readonly HashSet<int> Milestones = [30, 50, 100, 150, 200, 300, 400, 500, 600];

    public static void ReportPassLevel(int passLevel)
    {
        if (GameUtility.IsIn24Hours() && passLevel is 5 or 10 or 20 or 30) Report($"Pass_Level_{passLevel}");
        if (GameUtility.IsIn3Days() && passLevel is 25 or 32 or 38 or 45 or 50) Report($"D3_Pass_Level_{passLevel}");
        if (Milestones.Contains(passLevel)) Report($"User_pass_level_{passLevel}");
    }

    private static void Report(string eventName) => EventReportMgr.S.ReportEventByConfig(eventName);
}
