using ZendaFramework;

namespace MainGame;

/// <summary>
/// The free retry of a level that broke a win streak or would lose a race. It takes the place of the level in progress until it
/// has a result of its own or is given up. Only then does the result count that it was to make good.
/// </summary>
internal static class FreeRetry
{
    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    /// <summary>The player begins a level, which may be the free retry that he has left open. His next level takes the place of that one.</summary>
    public static RetryInfo Enter(int level)
    {
        if (Levels.GetSaveData() is { retryInfo.isRetry: true } retry && retry.level == level) return retry.retryInfo;
        if (level != Levels.GetCurLevel()) return default;
        GiveUp();
        PlayerArchitecture.S.GetSystem<IslandRushSystem>().CountKeptResult();
        return default;
    }

    /// <summary>Ends it, and the win streak with it. What becomes of the race is for the caller, who may show it on the map.</summary>
    public static void GiveUp()
    {
        if (Levels.FindRetry() is not { } retry) return;
        KeptBoosters.GiveBack(retry);
        Levels.ClearRetry();
        PlayerArchitecture.S.GetSystem<ScoutGiftSystem>().ResetFullStarLevels();
    }
}
