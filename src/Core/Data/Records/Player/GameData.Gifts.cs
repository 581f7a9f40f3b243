namespace MainGame;

/// <summary>The two gifts of the play screen: the scout gift for a streak of full stars, and the magic gift.</summary>
public sealed partial class GameData
{
    /// <summary>Of the scout gift.</summary>
    public const int HighestGrade = 3;

    /// <summary>The scout gift's grade at the last result.</summary>
    public int lastFullStarLevel { get; set; } = 1;

    /// <summary>The scout gift's grade, 0 to 3.</summary>
    public int fullStarLevels { get; set; } = 1;

    /// <summary>The longest streak.</summary>
    public int maxfullStarLevels { get; set; }

    /// <summary>The game that began with the last gift. In English its number is that of the level, save on a last one that comes again.</summary>
    public int scoutGiftGradeLevel { get; set; }

    /// <summary>The game whose free retry was last used or offered: each has one.</summary>
    public int recoverScoutGiftGradeLevel { get; set; }

    /// <summary>Levels passed in the present streak.</summary>
    public int scoutGiftPassLevelNum { get; set; }

    public bool canFixScoutGift { get; set; }

    public bool isShowMagicBtnGuide { get; set; }

    /// <summary>The magic gift was taken, or a word was played without it: it is not offered again in this level.</summary>
    public bool isUseMagicGift { get; set; }

    public int magicGiftTriggerTimes { get; set; }

    public int magicGiftClickTimes { get; set; }

    public int magicGiftAdShowTimes { get; set; }

    public int magicGiftAdRewardTimes { get; set; }

    public int magicGiftRejectTimes { get; set; }

    public void SetFullStarLevels(int grade) => fullStarLevels = Changed(grade);

    public void ResetFullStarLevels() => fullStarLevels = Changed(0);

    /// <summary>Gives a grade back, and lets its gift be had once more in the same level.</summary>
    public void ReCoverFullStarLevels(int grade)
    {
        fullStarLevels = Changed(grade);
        scoutGiftGradeLevel--;
    }

    /// <summary>One more level with full stars.</summary>
    public void AddFullStarLevels()
    {
        scoutGiftPassLevelNum = Counts.Add(scoutGiftPassLevelNum, 1);
        fullStarLevels = Math.Min(Counts.Add(fullStarLevels, 1), HighestGrade);
        maxfullStarLevels = Changed(Math.Max(maxfullStarLevels, scoutGiftPassLevelNum));
    }

    public void RefreshLastFullStarLevel() => lastFullStarLevel = Changed(fullStarLevels);

    public void SetScoutGiftGradeLevel(int level) => scoutGiftGradeLevel = Changed(level);

    public void SetRecoverScoutGiftGradeLevel(int level) => recoverScoutGiftGradeLevel = Changed(level);

    public void ModifyScoutGiftPassLevelNum(int count) => scoutGiftPassLevelNum = Changed(count);

    public void SetCanFixScoutGift(bool canFix) => canFixScoutGift = Changed(canFix);

    public void SetIsShowMagicBtnGuide(bool isShown) => isShowMagicBtnGuide = Changed(isShown);

    public void SetIsUseMagicGift(bool isInUse) => isUseMagicGift = Changed(isInUse);

    public void AddMagicGiftTriggerTimes() => magicGiftTriggerTimes = Changed(Counts.Add(magicGiftTriggerTimes, 1));

    public void AddMagicGiftClickTimes() => magicGiftClickTimes = Changed(Counts.Add(magicGiftClickTimes, 1));

    public void AddMagicGiftAdShowTimes() => magicGiftAdShowTimes = Changed(Counts.Add(magicGiftAdShowTimes, 1));

    public void AddMagicGiftRewardTimes() => magicGiftAdRewardTimes = Changed(Counts.Add(magicGiftAdRewardTimes, 1));

    public void AddMagicGiftRejectTimes() => magicGiftRejectTimes = Changed(Counts.Add(magicGiftRejectTimes, 1));
}
