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

    /// <summary>Pays for the cards that were bought for the pile and lie there or in the tray. The level must not be played on.</summary>
    public static void PayBackCards(LevelSaveData level)
    {
        if (level.extraSaveData is not { } pile) return;
        var inTray = level.baseCardDataList?.Count(card => card is { isExtra: true, selected: true }) ?? 0;
        var unused = pile.leftCardData.Count + pile.rightCardData.Count + inTray;
        // The prices may have changed since.
        Add(ItemId.Coin, Math.Min(VantleExtraGrid.GetWorth(BoardTables.S, pile.addCount, unused), level.costCoinNum));
    }

    /// <summary>The double score of the win streak comes with the level, and has to be used before another can be bought.</summary>
    public static bool HoldsBoughtDouble(LevelSaveData level) =>
        level.activeProps.Contains(ItemId.DoubleScore) && (level.multipleNum > 0 || level.joinScoutGiftGrade == 0);

    private static void Add(int item, int count)
    {
        if (count > 0) SaveDataMgr.S.GetData<ItemData>().AddItem(item, count, method: ItemReason.BoosterUse);
    }
}
