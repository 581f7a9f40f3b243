namespace MainGame;

/// <remarks>The boosters that multiply the next word. Each word uses up one of them.</remarks>
public sealed partial class LevelRun
{
    private static readonly (int Item, float Factor)[] Multipliers = [(ItemId.HalfMore, 1.5f), (ItemId.DoubleScore, 2), (ItemId.StreakDouble, 2)];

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
            if (isUsed ? Progress.activeProps.Remove(item) : Progress.activeProps.Contains(item)) return factor;
        return 1;
    }
}
