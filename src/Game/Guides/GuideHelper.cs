using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Rules that the lessons share.</summary>
public static class GuideHelper
{
    public static void Report(int step) => EventReportMgr.S.ReportEventByConfig(
        GameReportEvents.Level_Intro, new() { ["Level_Language"] = WordHelper.GetConfigLanguage().ToString(), ["Intro_Steps"] = step });

    /// <summary>Counts every lesson as seen that the player's level has left behind.</summary>
    public static void ForceSkipGuide()
    {
        var level = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        var guides = SaveDataMgr.S.GetData<GuideData>();
        foreach (var guide in TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().data.Values)
            if (Math.Min(guide.value, guide.forceSkipLevel) < level && !guides.IsComplete(guide.guideName)) guides.Complete(guide.guideName);
    }
}
