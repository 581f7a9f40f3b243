/*
 * Opens the race by level alone: expiry, red dot and start bubble are always answered with no, and
 * the two calls that would record something do nothing.
 */
using TableDataConfig;

namespace MainGame;

/// <summary>The island race, in which no run can begin yet.</summary>
public sealed class IslandRushModel : IModel
{
    public bool IsOpen() => true;

    public int GetUnlockLevel() => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel("guide_islandRush");

    /// <summary>
    /// Reaching the level is enough; it need not be passed.
    /// </summary>
    public bool IsActivityUnlocked() => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() >= GetUnlockLevel();

    public bool IsActivityExpired() => false;

    public bool ShouldShowRedDot() => false;

    public void DismissRedDot()
    {
    }

    public bool ShouldShowStartBubble() => false;

    public void SetStartBubbleShown()
    {
    }
}
