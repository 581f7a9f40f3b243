namespace MainGame;

/// <summary>The records by which two saves are compared.</summary>
public sealed record SaveContent(LevelsData Levels, ItemData Items, IAPSaveData Shop)
{
    /// <summary>This device's.</summary>
    public static SaveContent Current => new(SaveDataMgr.S.GetData<LevelsData>(), SaveDataMgr.S.GetData<ItemData>(), SaveDataMgr.S.GetData<IAPSaveData>())
    {
        LacksRecord = SaveDataMgr.S.GetGameData().lacksRecord,
    };

    /// <summary>More is missing than levels and purchases can tell.</summary>
    public bool LacksRecord { get; init; }

    /// <summary>Null for a copy that cannot be read whole.</summary>
    public static SaveContent? Of(CloudCopy copy) =>
        !copy.IsDamaged && copy.Find<LevelsData>() is { } levels && copy.Find<ItemData>() is { } items && copy.Find<IAPSaveData>() is { } shop
            ? new(levels, items, shop)
            : null;
}
