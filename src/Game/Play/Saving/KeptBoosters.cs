namespace MainGame;

/// <summary>The boosters of a level in progress that are paid for and have yet to do their work.</summary>
internal static class KeptBoosters
{
    /// <summary>Takes them out of the level and makes them the player's again. The models need not stand yet.</summary>
    public static void GiveBack(LevelSaveData level)
    {
        Add(ItemId.Wild, level.baseCardDataList?.RemoveAll(card => card is { isWild: true, selected: true }) ?? 0);
        Add(ItemId.DoubleScore, HoldsBoughtDouble(level) && level.activeProps.Remove(ItemId.DoubleScore) ? 1 : 0);
    }

    /// <summary>The double score of the win streak comes with the level, and has to be used before another can be bought.</summary>
    public static bool HoldsBoughtDouble(LevelSaveData level) =>
        level.activeProps.Contains(ItemId.DoubleScore) && (level.multipleNum > 0 || level.joinScoutGiftGrade == 0);

    private static void Add(int item, int count)
    {
        if (count > 0) SaveDataMgr.S.GetData<ItemData>().AddItem(item, count, method: ItemReason.BoosterUse);
    }
}
