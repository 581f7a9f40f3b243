using TableDataConfig;

namespace MainGame;

/// <summary>Rules that the lessons share.</summary>
public static class GuideHelper
{
    /// <summary>Counts every lesson as seen that the player's level has left behind.</summary>
    public static void ForceSkipGuide()
    {
        var level = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        var guides = SaveDataMgr.S.GetData<GuideData>();
        foreach (var guide in TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().data.Values)
            if (Math.Min(guide.value, guide.forceSkipLevel) < level && !guides.IsComplete(guide.guideName)) guides.Complete(guide.guideName);
    }
}
