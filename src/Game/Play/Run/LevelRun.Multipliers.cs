namespace MainGame;

/// <remarks>The boosters that multiply the next word. Each word uses up one of them.</remarks>
public sealed partial class LevelRun
{
    private static readonly (int Item, float Factor)[] Multipliers = [(ItemId.HalfMore, 1.5f), (ItemId.DoubleScore, 2), (ItemId.StreakDouble, 2)];

    public static float GetFactor(int item) => Multipliers.First(multiplier => multiplier.Item == item).Factor;

    /// <summary>Lets a multiplier wait for the next word.</summary>
    public void AddMultiplier(int item)
    {
        if (Progress.activeProps.Contains(item)) return;
        Progress.activeProps.Add(item);
        RunStore.Save(this);
    }

    /// <summary>The factor of the next word; 1 when no multiplier waits.</summary>
    /// <param name="isUsed">Uses the multiplier up.</param>
    public float GetMultiplier(bool isUsed)
    {
        foreach (var (item, factor) in Multipliers)
        {
            if (!Progress.activeProps.Contains(item)) continue;
            if (isUsed) Progress.activeProps.Remove(item);
            return factor;
        }
        return 1;
    }

    /// <summary>Goes on with the multipliers of the run before, and with the gift that they came from.</summary>
    public void TakeOver(RestartTerms restart)
    {
        if (restart is { KeptProps.Count: 0, KeptGrade: 0 }) return;
        Progress.scoutGiftGrade = Progress.joinScoutGiftGrade = restart.KeptGrade;
        Progress.activeProps.AddRange(restart.KeptProps);
        RunStore.Save(this);
    }

    /// <summary>What the player has paid for and not used is his again: the wild cards in the tray, and a double score that waits.</summary>
    public void GiveBackBoosters()
    {
        if (Board.Grid.selectCards.Count > 0) Board.Grid.UnselectAll();
        if (!KeptBoosters.HoldsBoughtDouble(Progress)) return;
        Progress.activeProps.Remove(ItemId.DoubleScore);
        PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.DoubleScore, 1, ItemReason.BoosterUse);
        RunStore.Refresh(this);
    }
}
