namespace MainGame;

/// <summary>The boosters that multiply the next word. Each word uses up one of them.</summary>
internal static class WordMultiplier
{
    private static readonly (int Item, float Factor)[] Boosters = [(ItemId.HalfMore, 1.5f), (ItemId.DoubleScore, 2), (ItemId.StreakDouble, 2)];

    /// <summary>1 when none is active.</summary>
    public static float Get(LevelSaveData run) => Find(run)?.Factor ?? 1;

    public static void Use(LevelSaveData run)
    {
        if (Find(run) is { } booster) run.activeProps.Remove(booster.Item);
    }

    private static (int Item, float Factor)? Find(LevelSaveData run)
    {
        foreach (var booster in Boosters)
            if (run.activeProps.Contains(booster.Item)) return booster;
        return null;
    }
}
