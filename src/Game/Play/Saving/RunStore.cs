namespace MainGame;

/// <summary>Where a run in progress is kept: there is one for the road and one for the daily challenge. A demo touches neither.</summary>
internal static class RunStore
{
    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static DailyChallengeData Daily => SaveDataMgr.S.GetData<DailyChallengeData>();

    /// <param name="day">The day of a daily challenge; any when it is not known.</param>
    public static LevelSaveData? Find(GamePlayType playType, int level, string? day) => playType switch
    {
        GamePlayType.Normal when Levels.GetSaveData() is { gridData: not null } saved && saved.level == level => saved,
        GamePlayType.DailyChallenage => FindDaily(day)?.levelSaveData,
        _ => null,
    };

    /// <inheritdoc cref="Find"/>
    public static ChallengeSaveData? FindDaily(string? day) =>
        Daily.challengeSaveData is { levelSaveData.gridData: not null } saved && (day == null || day == saved.date) ? saved : null;

    /// <summary>Whether there is a place for the run.</summary>
    public static bool CanKeep(LevelRun run) => run.IsDailyChallenge || run.gamePlayType == GamePlayType.Normal && !WouldReplaceOther(run);

    /// <summary>Saves the run whatever <see cref="LevelRun.CanSave"/> says, so that nothing is lost that the player has paid for.</summary>
    public static void Save(LevelRun run)
    {
        if (run.IsOver) return;
        if (run.IsDailyChallenge) SaveDaily(run);
        else if (CanKeep(run)) SaveLevel(run);
    }

    /// <summary>Saves the run if an earlier state of it is saved.</summary>
    public static void Refresh(LevelRun run)
    {
        if (Find(run.gamePlayType, run.level, run.gridData.name) != null) Save(run);
    }

    public static void Clear(LevelRun run)
    {
        if (run.IsDailyChallenge) Daily.ClearChallengeData();
        else if (run.gamePlayType == GamePlayType.Normal && Levels.GetSaveData()?.level == run.level) Levels.ClearLevelSaveData();
    }

    /// <summary>Drops the level that is kept for the road. Whatever waits in it of paid boosters is the player's again.</summary>
    public static void DropLevel()
    {
        if (Levels.GetSaveData() is { } kept) KeptBoosters.GiveBack(kept);
        Levels.ClearLevelSaveData();
    }

    /// <summary>The same for the daily challenge.</summary>
    public static void DropDaily()
    {
        if (Daily.challengeSaveData?.levelSaveData is { } kept) KeptBoosters.GiveBack(kept);
        Daily.ClearChallengeData();
    }

    /// <summary>A replay never takes the place of another level, even if only its deal is kept.</summary>
    private static bool WouldReplaceOther(LevelRun run) =>
        Levels.GetSaveData() is { } other && other.level != run.level && run.level < Levels.GetCurLevel();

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
