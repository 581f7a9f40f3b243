namespace MainGame;

/// <summary>
/// Where a run in progress is kept: there is one for the road, be it the next level or a free retry, one for each replay that the
/// player has paid something for, and one for the daily challenge. A demo touches none of them.
/// </summary>
internal static class RunStore
{
    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static DailyChallengeData Daily => SaveDataMgr.S.GetData<DailyChallengeData>();

    /// <param name="day">The day of a daily challenge; any when it is not known.</param>
    public static LevelSaveData? Find(GamePlayType playType, int level, string? day) => playType switch
    {
        GamePlayType.Normal when Levels.GetReplays().TryGetValue(level, out var replay) => replay,
        GamePlayType.Normal when Levels.GetSaveData() is { gridData: not null } saved && saved.level == level => saved,
        GamePlayType.DailyChallenage => FindDaily(day)?.levelSaveData,
        _ => null,
    };

    /// <inheritdoc cref="Find"/>
    public static ChallengeSaveData? FindDaily(string? day) =>
        Daily.challengeSaveData is { levelSaveData.gridData: not null } saved && (day == null || day == saved.date) ? saved : null;

    /// <summary>More of the run than its deal is saved.</summary>
    public static bool IsBegun(LevelRun run) => Find(run.gamePlayType, run.level, run.gridData.name) is { baseCardDataList: not null };

    /// <summary>Saves the run whatever <see cref="LevelRun.CanSave"/> says, so that nothing is lost that the player has paid for.</summary>
    public static void Save(LevelRun run)
    {
        if (run.IsOver || run.gamePlayType == GamePlayType.Demo) return;
        if (run.IsDailyChallenge) SaveDaily(run);
        else if (run.level < Levels.GetCurLevel() && !run.retryInfo.isRetry) Levels.SetReplay(run.CreateSave());
        else SaveLevel(run);
    }

    /// <summary>Saves the run if an earlier state of it is saved. The deal alone is none: a level that is not kept begins afresh with it.</summary>
    public static void Refresh(LevelRun run)
    {
        if (IsBegun(run)) Save(run);
    }

    public static void Clear(LevelRun run)
    {
        if (run.IsDailyChallenge) Daily.ClearChallengeData();
        if (run.gamePlayType != GamePlayType.Normal) return;
        if (Levels.GetSaveData()?.level == run.level) Levels.ClearLevelSaveData();
        Levels.ClearReplay(run.level);
    }

    /// <summary>
    /// Drops the level that is kept for the road. Whatever waits in it of paid boosters is the player's again. An open free retry
    /// stays, as replays do.
    /// </summary>
    public static void DropLevel()
    {
        if (Levels.GetSaveData() is { retryInfo.isRetry: true }) return;
        if (Levels.GetSaveData() is { } kept) KeptBoosters.GiveBack(kept);
        Levels.ClearLevelSaveData();
    }

    /// <summary>The same because other levels have come, which nobody asks the player about. He also gets back what he has paid for unused cards.</summary>
    public static void ReplaceLevel()
    {
        if (Levels.GetSaveData() is { retryInfo.isRetry: false } kept) KeptBoosters.PayBackCards(kept);
        DropLevel();
    }

    /// <summary>The same for the daily challenge.</summary>
    public static void DropDaily()
    {
        if (Daily.challengeSaveData?.levelSaveData is { } kept) KeptBoosters.GiveBack(kept);
        Daily.ClearChallengeData();
    }

    /// <summary>The boosters that wait in replays are the player's again, wherever he goes next. All else in them stays as it is.</summary>
    public static void UnloadReplays()
    {
        foreach (var kept in Levels.GetReplays().Values.ToList())
        {
            KeptBoosters.GiveBack(kept);
            Levels.SetReplay(kept);
        }
    }

    private static void SaveLevel(LevelRun run)
    {
        if (Levels.GetSaveData() is { } other && other.level != run.level) DropLevel();
        Levels.SetSaveData(run.CreateSave());
    }

    private static void SaveDaily(LevelRun run)
    {
        if (Daily.challengeSaveData is { } other && other.date != run.gridData.name) DropDaily();
        Daily.SetChallengeData(new ChallengeSaveData
        {
            levelSaveData = run.CreateSave(),
            date = run.gridData.name,
            inTaskCycle = run.Quests?.inTaskCycle ?? false,
            taskIndex = run.Quests?.taskIndex ?? 0,
            taskProgress = run.Quests?.taskProgress ?? 0,
            inited = run.Quests?.inited ?? false,
        });
    }
}
