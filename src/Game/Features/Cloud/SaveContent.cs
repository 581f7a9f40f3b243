namespace MainGame;

/// <summary>The records by which two saves are compared.</summary>
public sealed record SaveContent(GameData Player, LevelsData Levels, ItemData Items, IAPSaveData Shop)
{
    /// <summary>The game takes these away again, so that to have fewer of them is not to be behind.</summary>
    private static readonly int[] PassingItems = [ItemId.Pearl, ItemId.Star, ItemId.NoAds];

    /// <summary>This device's.</summary>
    public static SaveContent Current => new(
        SaveDataMgr.S.GetGameData(), SaveDataMgr.S.GetData<LevelsData>(), SaveDataMgr.S.GetData<ItemData>(), SaveDataMgr.S.GetData<IAPSaveData>());

    /// <summary>Rises with each word, level, item and avatar, and never falls. A save in which nothing was played has 0.</summary>
    public long Earned =>
        Player.wordStatisticalDic.Values.Sum(words => (long)words) + Levels.lanCurLevel.Values.Sum(level => level - 1L) + Items.gains
        + Player.propItems.Values.OfType<HeadPropItem>().Sum(avatars => avatars.headIds.Count);

    /// <summary>Null for a copy that cannot be read whole.</summary>
    public static SaveContent? Of(CloudCopy copy) =>
        !copy.IsDamaged && copy.Find<GameData>() is { } player && copy.Find<LevelsData>() is { } levels && copy.Find<ItemData>() is { } items
        && copy.Find<IAPSaveData>() is { } shop
            ? new(player, levels, items, shop)
            : null;

    /// <summary>
    /// The player has given the other save up for this one. From now on this one has earned more, or a machine that went on from the
    /// other could take the two for the same.
    /// </summary>
    public void Outdo(SaveContent other) => Items.CountUnearned(Math.Max(0, other.Earned + 1 - Earned));

    /// <summary>It is behind in no word language and lacks none of the words, items and purchases: the other would lose nothing to it.</summary>
    public bool Holds(SaveContent other) =>
        other.Levels.lanCurLevel.All(level => level.Value <= Math.Max(1, Levels.lanCurLevel.GetValueOrDefault(level.Key)))
        && other.Player.wordStatisticalDic.All(words => words.Value <= Player.wordStatisticalDic.GetValueOrDefault(words.Key))
        && other.Items.itemMaps.Keys.Except(PassingItems).All(item => other.Items.CountEver(item) <= Items.CountEver(item))
        && other.Items.purchases.TrueForAll(Items.HasPurchase)
        && other.Shop.chargeDatas.TrueForAll(charge => charge.transactionID == null || Shop.HasPurchase(charge.transactionID));
}
