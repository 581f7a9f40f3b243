using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Which lessons the player has had.</summary>
public sealed class GuideData : IDataClass
{
    /// <summary>Lessons by number; those of today go by name.</summary>
    public Dictionary<int, bool> guideMap { get; set; } = [];

    public Dictionary<string, bool> newGuideMap { get; set; } = [];

    public bool handGuideUnlock { get; set; }

    public bool isShowFirstGuide { get; set; }

    /// <summary>The hand may point out the journey on the level button.</summary>
    public bool isShowTravelGuide { get; set; }

    public bool isShowBonusUnlockGuide { get; set; }

    /// <summary>A player of an older version still needs the lesson of the magic wand.</summary>
    public bool oldPlayerNeedMagic { get; set; }

    public bool isShowScoutGiftGuide { get; set; }

    /// <summary>A lesson that was never asked for joins the record as not done.</summary>
    public bool IsComplete(string name)
    {
        if (newGuideMap.TryGetValue(name, out var isComplete)) return isComplete;
        return newGuideMap[name] = Changed(false);
    }

    public void Complete(string name)
    {
        if (newGuideMap.GetValueOrDefault(name)) return;
        newGuideMap[name] = Changed(true);
        Log.i("GuideComplete:" + name);
        EnumEventSystem.S.Send(EventID.GuideComplete);
    }

    public bool IsComplete(int id)
    {
        if (guideMap.TryAdd(id, false)) SetDataDirty();
        return guideMap[id];
    }

    public void Complete(int id)
    {
        guideMap[id] = Changed(true);
        EnumEventSystem.S.Send(EventID.GuideComplete);
    }

    public void UnComplete(string name) => newGuideMap[name] = Changed(false);

    public void CompleteAllGuide()
    {
        foreach (var name in TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().data.Keys) Complete(name);
    }

    public void SetHandGuideUnlock(bool isUnlocked)
    {
        handGuideUnlock = Changed(isUnlocked);
        EnumEventSystem.S.Send(EventID.HandGuideUnlock);
    }

    public void SetShowFirstGuide(bool isShown) => isShowFirstGuide = Changed(isShown);

    public void SetIsShowTravelGuide(bool mayShow) => isShowTravelGuide = Changed(mayShow);

    public void SetIsShowBonusUnlockGuide(bool isShown) => isShowBonusUnlockGuide = Changed(isShown);

    public void SetIsShowScoutGiftGuide(bool isShown) => isShowScoutGiftGuide = Changed(isShown);

    public void SetOldPlayerNeedMagic(bool isNeeded) => oldPlayerNeedMagic = Changed(isNeeded);
}
