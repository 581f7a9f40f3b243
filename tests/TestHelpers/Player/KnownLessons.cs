using TableDataConfig;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>For players who want to play a level, not to be taught.</summary>
internal static class KnownLessons
{
    /// <param name="newLesson">The only one that the player does not know.</param>
    public static void Learn(string newLesson = "")
    {
        var goals = Enum.GetValues<BonusGoalType>().Select(GuideBonusPanel.GetBonusGuideName);
        foreach (var lesson in TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().data.Keys.Union(goals))
            if (lesson != newLesson) SaveDataMgr.S.GetData<GuideData>().Complete(lesson);
        SaveDataMgr.S.GetData<BookShelfData>().SetIsGuideLostWordBtn(true);
    }
}
