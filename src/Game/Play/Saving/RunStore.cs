namespace MainGame;

/// <summary>Where a run in progress is kept: there is one for the road and one for the daily challenge. A demo is not kept.</summary>
internal static class RunStore
{
    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static DailyChallengeData Daily => SaveDataMgr.S.GetData<DailyChallengeData>();

    /// <param name="day">The day of a daily challenge; any when it is not known.</param>
    public static LevelSaveData? Find(GamePlayType playType, int level, string? day) => playType switch
    {
        GamePlayType.Normal when Levels.GetSaveData() is { gridData: not null } saved && saved.level == level => saved,
        GamePlayType.DailyChallenage when Daily.challengeSaveData is { levelSaveData.gridData: not null } saved && (day == null || day == saved.date) =>
            saved.levelSaveData,
        _ => null,
    };

    public static void Save(LevelRun run)
    {
        if (run.IsDailyChallenge) SaveDaily(run);
        else if (run.gamePlayType == GamePlayType.Normal && !WouldReplaceNext(run)) Levels.SetSaveData(run.CreateSave());
    }

    public static void Clear(LevelRun run)
    {
        if (run.IsDailyChallenge) Daily.ClearChallengeData();
        else if (Levels.GetSaveData()?.level == run.level) Levels.ClearLevelSaveData();
    }

    /// <summary>A replay never takes the place of the player's next level.</summary>
    private static bool WouldReplaceNext(LevelRun run) =>
        Levels.GetSaveData() is { baseCardDataList.Count: > 0 } other && other.level != run.level && run.level < Levels.GetCurLevel();

    /// <summary>The challenge's tasks keep what they have written beside the run.</summary>
    private static void SaveDaily(LevelRun run)
    {
        var save = Daily.challengeSaveData ?? new ChallengeSaveData();
        (save.levelSaveData, save.date) = (run.CreateSave(), run.gridData.name);
        Daily.SetChallengeData(save);
    }
}
