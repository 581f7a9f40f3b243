using ZendaFramework;

namespace MainGame;

/// <summary>
/// The free retry of a level that would end a win streak or a race. From the result of that level on it takes the place of the
/// level in progress, and waits in its language like any other, until it has a result of its own or is given up. Only then does
/// the result count that it was to make good.
/// </summary>
internal static class FreeRetry
{
    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static GameData Player => SaveDataMgr.S.GetGameData();

    /// <summary>The level has just ended, and the player can have another try. Each level has one.</summary>
    public static bool IsDue(LevelRun run) => run is { IsOnRoad: true, IsChained: false, Stars: < LevelStars.All, retryInfo.isRetry: false }
        && run.CanEndStreakOrRace && Player.recoverScoutGiftGradeLevel != run.GameNumber;

    /// <summary>Keeps it as if it had begun: whoever closes the window before he has answered the offer finds it at the next start.</summary>
    public static void Keep(LevelRun run)
    {
        Player.SetRecoverScoutGiftGradeLevel(run.GameNumber);
        run.retryInfo = new(isRetry: true, run.Progress.joinScoutGiftGrade);
        RunStore.Save(LevelStarter.Begin(run.config, run.gamePlayType, run.Entry, deal: null, new(RestartTerms.FreeRetry)));
    }

    /// <summary>That of the level, if it waits for the player, begun or not.</summary>
    public static RetryInfo Find(int level) => Levels.GetSaveData() is { } kept && kept.level == level ? kept.retryInfo : default;

    /// <summary>Ends it, and the win streak with it. What becomes of the race is for the caller, who may show it on the map.</summary>
    public static void GiveUp()
    {
        if (Levels.GetSaveData() is not { retryInfo.isRetry: true } retry) return;
        KeptBoosters.GiveBack(retry);
        Levels.ClearLevelSaveData();
        WinStreak.End();
    }
}
