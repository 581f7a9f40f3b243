using ZendaFramework;

namespace MainGame;

/// <summary>
/// Writes the result of a won level into the player's records, all at once and before anything of it is shown, so that nothing
/// of it depends on what the player does next.
/// </summary>
internal static class LevelResult
{
    /// <summary>Points for each card that is left in the extra pile's stock.</summary>
    public const int LeftCardPoints = 5;

    /// <summary>The first levels are lessons: they give nothing for cards left over.</summary>
    public const int FirstFullLevel = 5;

    private const int TourLevel = 13;
    private const int Pearls = 5;

    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static T Model<T>() where T : class, IModel, new() => PlayerArchitecture.S.GetModel<T>();

    private static T System<T>() where T : class, ISystem, new() => PlayerArchitecture.S.GetSystem<T>();

    /// <returns>What the result screen shows.</returns>
    public static SettlePanelData Record(LevelRun run)
    {
        run.Reports.ReportWordLength();

        var isWin = run.IsGoalReached(gameover: true);
        var stars = run.Stars;
        var record = Levels.GetLevelData(run.level);
        var oldStars = record.Star;
        var wasCurrent = Levels.IsNext(run.config);
        Levels.SetMaxScore(run.level, run.score);
        if (run.IsOnRoad && stars == LevelStars.All) System<ScoutGiftSystem>().AddFullStarLevels();
        run.Reports.ReportSuccess(stars, isWin);
        run.Reports.ReportEvent_GameOver(LevelOutcome.Won, stars, isWin, wasCurrent);

        var result = CreateResult(run, oldStars, stars, isWin);
        System<LevelSystem>().PayGoal(result);
        PayOut(run, stars - oldStars);
        if (wasCurrent) System<JournalSystem>().AddCamerasAfterGame(GameHelper.GetLevelDiff(run.level));
        // A retry wins the same game once more.
        record.Wins = run.config.wins + 1;
        record.remakeTimes = 0;
        Levels.SetData(run.level, stars, isWin, win: true, run.Progress.costExtraNum);
        if (run.level > TourLevel) Model<ShopModel>().TryUnlockTodayTour();
        System<BookShelfSystem>().SetWordList(run.Progress.findLostWords);
        RunStore.Clear(run);
        if (FreeRetry.IsDue(run)) FreeRetry.Keep(run);
        else if (run is { IsOnRoad: true, IsChained: false } && stars < LevelStars.All) WinStreak.End();
        return result;
    }

    /// <summary>Tells everybody who counts levels.</summary>
    public static void Announce(SettlePanelData result)
    {
        new LevelPass(result.level, result).Send();
        if (result.level > ScoutGiftSystem.LastLevelWithout) System<FeatureSystem>().UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
    }

    private static void PayOut(LevelRun run, int newStars)
    {
        var multiple = Model<ItemModel>().CheckTaskDoubleInDuration() ? 2 : 1;
        if (newStars > 0)
        {
            EnumEventSystem.S.Send(EventID.RefreshStarCount);
            Model<ItemModel>().AddStar(newStars, multiple);
        }
        SaveDataMgr.S.GetGameData().SetIsUseMagicGift(false);
        CountForTopTask(run);
        System<DeepDiveJourneySystem>().AddCollections(Pearls, ItemReason.WonLevel, multiple);
    }

    /// <summary>Points or cards count for the race up the ladder.</summary>
    public static void CountForTopTask(LevelRun run)
    {
        var multiple = Model<ItemModel>().CheckTaskDoubleInDuration() ? 2 : 1;
        System<TopTaskSystem>().TrySubmitPoints(run.score, multiple);
        System<TopTaskSystem>().TrySubmitCards(run.Progress.costWildNum + run.Progress.costExtraNum + run.gridData.data.Count, multiple);
    }

    private static SettlePanelData CreateResult(LevelRun run, int oldStars, int stars, bool isWin) => new(
        run.level, run.score, oldStars, stars, isWin, bonusValue: run.config.bonusType == 0 ? 0 : GlobalVar.BonusReward, run.config.bonusType,
        bonusNum: run.Goal is { Type: BonusGoalType.Points, Number: var points } ? $"{points}" : run.config.bonusNum,
        joinScoutGiftGrade: run.Progress.joinScoutGiftGrade, isRetry: run.retryInfo.isRetry, joinIslandRush: run.joinIslandRush,
        run.Progress.findLostWords, run.Progress.findWords);
}
