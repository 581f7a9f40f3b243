using ZendaFramework;

namespace MainGame;

/// <summary>The star boxes that the player has opened.</summary>
public sealed class StarBoxData : IDataClass
{
    /// <summary>Boxes opened, without the one of the lesson.</summary>
    public int NewBoxReviewCount { get; set; }

    public int GuideBoxReviewCount { get; set; }

    /// <summary>A player of an older version is due a box.</summary>
    public bool NeedShowUpgradeBox { get; set; }

    public bool HasShownUpgradeBox { get; set; }

    public int GetBoxReviewCount() => Counts.Add(NewBoxReviewCount, GuideBoxReviewCount);

    public void AddBoxReviewCount(int count) => NewBoxReviewCount = Changed(Counts.Add(NewBoxReviewCount, count));

    public void AddGuideBoxReviewCount(int count) => GuideBoxReviewCount = Changed(Counts.Add(GuideBoxReviewCount, count));

    public void SetNewBoxReviewCount(int count) => NewBoxReviewCount = Changed(count);

    public void ModifiyBoxReviewCount(int count) => NewBoxReviewCount = Changed(count);

    public void ModifiyGuideBoxReviewCount(int count) => GuideBoxReviewCount = Changed(count);

    public void SetNeedShowUpgradeBox(bool isDue) => NeedShowUpgradeBox = Changed(isDue);

    public void SetHasShownUpgradeBox(bool isShown) => HasShownUpgradeBox = Changed(isShown);
}
