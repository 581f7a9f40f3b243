/*
 * Measures how long the calling thread is held by one analytics report, as the median of a
 * thousand equal ones. Each is timed alone, after a flush that stays outside the clock, and the
 * two singletons are released at the end.
 */
using Cardwise.Host;
using MainGame;

namespace Cardwise.Bench;

public static class ReportFigures
{
    private const int Reports = 1000;

    public static IEnumerable<Figure> Measure()
    {
        using var host = new HeadlessHost();
        host.Step();
        FirebaseMgr.S.Init();
        EventReportMgr.ResetInstance().Init(ReportAdapters.ConfigFile, ReportAdapters.Create);
        var median = Enumerable.Range(0, Reports).Select(_ => MeasureOne()).Median();
        SaveDataMgr.S.ReleaseInstance();
        EventFile.S.ReleaseInstance();
        // The median is in milliseconds: 0.05 becomes 50 µs.
        yield return new Figure("a report, on the game's thread", median * 1000, 100, "µs");
    }

    /// <summary>As in a game, the writer has finished and must be started again.</summary>
    private static double MeasureOne()
    {
        EventFile.S.Flush();
        return Timing.MillisecondsOf(static () => EventReportMgr.Report(GameReportEvents.Game_Submit, new()
        {
            ["Level_Num"] = 120, ["Level_Language"] = "English", ["Word"] = "garden", ["Length"] = 6, ["Score"] = 42, ["progress"] = 0.4f,
        }));
    }
}
