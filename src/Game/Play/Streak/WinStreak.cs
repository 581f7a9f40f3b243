namespace MainGame;

/// <summary>The win streak: its grade rises with every level that ends with three stars, and with it the gift that the next level begins with.</summary>
internal static class WinStreak
{
    public const int AllStars = 3;

    private static ScoutGiftSystem Gifts => PlayerArchitecture.S.GetSystem<ScoutGiftSystem>();

    /// <summary>Counts the end of a level. Only the player's current level and a free retry have a part in it.</summary>
    public static void RefreshScoutGift(LevelRun run, int stars)
    {
        if (!run.IsOnRoad) return;
        if (stars == AllStars) Gifts.AddFullStarLevels();
        // Without a result screen there is no free retry either.
        else if (!run.IsChained && !FreeRetry.IsDue(run))
        {
            if (run.retryInfo.isRetry) run.Progress.activeProps.Clear();
            Gifts.ResetFullStarLevels();
        }
    }

    /// <summary>The player has given up a level that counts.</summary>
    public static void End()
    {
        Gifts.ResetFullStarLevels();
        SaveDataMgr.S.GetGameData().ModifyScoutGiftPassLevelNum(0);
    }
}
