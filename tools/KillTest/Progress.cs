/*
 * Turns a save into text that can be compared: PowerCuts looks for the line it loads among the
 * lines the player was shown, so equal progress must always give equal text.
 */
using MainGame;
using ZendaFramework;

namespace Cardwise.KillTest;

/// <summary>What a player has come to, gathered from four records of his save, as one line of text.</summary>
public static class Progress
{
    public static string Read()
    {
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        var run = levels.GetSaveData();
        return string.Join(", ",
        [
            $"levels {Sum(levels.lanCurLevel)}",
            run == null ? "no board" : $"board {run.level} with {run.submitWordList.Count} words and {run.score} points",
            $"items {Sum(SaveDataMgr.S.GetData<ItemData>().itemMaps)}",
            $"words {Sum(SaveDataMgr.S.GetGameData().wordStatisticalDic)}",
            $"boxes {SaveDataMgr.S.GetData<StarBoxData>().GetBoxReviewCount()}",
        ]);
    }

    /// <summary>
    /// Zero counts are dropped and the rest sorted, as a dictionary promises no order: b=2, a=1,
    /// c=0 gives "a:1 b:2". The sort is by text, so "10:1" comes before "2:1".
    /// </summary>
    private static string Sum<T>(Dictionary<T, int> counts) where T : notnull =>
        string.Join(' ', counts.Where(count => count.Value != 0).Select(count => $"{count.Key}:{count.Value}").Order(StringComparer.Ordinal));
}
