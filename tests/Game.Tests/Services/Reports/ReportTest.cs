using Newtonsoft.Json.Linq;
using Cardwise.Host;

namespace MainGame.Tests;

/// <summary>The reporter with the shipped adapters, without the rest of the game.</summary>
public abstract class ReportTest : PlayerTest
{
    protected ReportTest()
    {
        Host.Step();
        Data<GameData>().SetInstallTimeStamp(Time.GetUtcNow().ToUnixTimeMilliseconds());
        Analytics = ScriptedAnalytics.Install();
    }

    protected static EventReportMgr Reporter => EventReportMgr.S;

    protected ScriptedAnalytics Analytics { get; }

    /// <summary>It may take its time on a busy machine.</summary>
    public static List<JObject> ReadEventFile()
    {
        EventFile.S.Flush(TimeSpan.FromMinutes(2));
        return [.. File.ReadLines(PrivateFolder.Combine(EventFile.Name)).Select(JObject.Parse)];
    }

    protected static void StartReporter()
    {
        FirebaseMgr.S.Init();
        Reporter.Init(ReportAdapters.ConfigFile, ReportAdapters.Create);
    }
}
