using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Begins a run: goes on with the level that was left, or deals the level anew.</summary>
internal static class LevelStarter
{
    private const int LastEasyRestartLevel = 11;

    private const int DemoTarget = 9999;

    /// <summary>A daily challenge has no stars to earn.</summary>
    private const int NoTarget = 9999999;

    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    /// <param name="deal">A deal that was prepared; without one the level is dealt here.</param>
    /// <param name="restart">How the run before was given up; null when there was none.</param>
    public static LevelRun Begin(LevelConfig config, GamePlayType playType, LevelEntry entry, GridData? deal, RestartTerms? restart)
    {
        var system = PlayerArchitecture.S.GetSystem<LevelSystem>();
        var target = playType switch
        {
            GamePlayType.Normal => system.GetScoreSum(config.id),
            GamePlayType.Demo => DemoTarget,
            _ => NoTarget,
        };
        if (RunStore.Find(playType, config.id, deal?.name) is { gridData: { } begun } saved)
        {
            begun.Fix();
            var run = Create(config, playType, entry, begun.Copy(), saved.Copy(), target);
            if (run is { IsOnRoad: true, retryInfo.isRetry: false }) RepairStreakGift(run);
            return run;
        }
        if (restart != null && playType == GamePlayType.Normal) deal = DealAgain(system, config, restart);
        if (playType == GamePlayType.Demo && deal != null) deal = system.FillGridData(deal);
        var begins = Create(config, playType, entry, deal ?? system.GetCardData(config), new LevelSaveData(), target);
        if (restart != null) begins.TakeOver(restart);
        return begins;
    }

    /// <summary>Deals a level of the road anew for the run that begins next.</summary>
    public static void KeepNewDeal(LevelConfig config, RestartTerms restart) => Levels.SetSaveData(new LevelSaveData
    {
        level = config.id, gridData = DealAgain(PlayerArchitecture.S.GetSystem<LevelSystem>(), config, restart),
    });

    /// <summary>An update drops the level in progress, and with it the multiplier that the win streak had given for it.</summary>
    private static void RepairStreakGift(LevelRun run)
    {
        var player = SaveDataMgr.S.GetGameData();
        var grade = WinStreak.Grade;
        if (!player.canFixScoutGift || grade < 1 || player.scoutGiftGradeLevel != run.GameNumber || run.Progress.activeProps.Count > 0) return;
        run.Progress.activeProps.Add(ItemId.HalfMore + grade - 1);
        run.Progress.scoutGiftGrade = run.Progress.joinScoutGiftGrade = grade;
        player.SetCanFixScoutGift(false);
        RunStore.Save(run);
    }

    /// <summary>Repeated restarts of the current level are made easier.</summary>
    private static GridData DealAgain(LevelSystem system, LevelConfig config, RestartTerms restart)
    {
        var deal = system.GetCardData(config);
        if (restart.GivesWildCard) deal.wordExtraDatas.Insert(0, CardData.Wild);
        if (config.id <= LastEasyRestartLevel || !Levels.IsNext(config)) return deal;
        var numbers = TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>();
        var restarts = Levels.GetLevelData(config.id).remakeTimes;
        if (restarts >= numbers.GetInt("retry_wild2_trigger") - 1) deal.SetWildCard(2);
        else if (restarts >= numbers.GetInt("retry_wild1_trigger") - 1) deal.SetWildCard(1);
        return deal;
    }

    private static LevelRun Create(LevelConfig config, GamePlayType playType, LevelEntry entry, GridData deal, LevelSaveData progress, int target)
    {
        var terms = new ExtraTerms(GamePanelHelper.HasExtraPile(playType) ? config.extraNum : 0, config.id, Levels.GetCurLevel())
        {
            IsDailyChallenge = playType == GamePlayType.DailyChallenage,
            IsDemoPlay = GameEditorConfig.S.isDemoPlay,
        };
        var saved = progress.baseCardDataList is { Count: > 0 } cards
            ? new SavedBoard(cards, progress.extraSaveData ?? new ExtraSaveData(), progress.score)
            : null;
        LevelRun run = null!;
        var services = new BoardServices(PlayerArchitecture.S.GetModel<WordMapModel>(), Levels.GetUID, Engine.Current.Random)
        {
            RefundWild = () => RefundWild(run),
            PileTurned = PlayReports.ReportPileTurned,
        };
        return run = new LevelRun(config, playType, deal, new LevelBoard(deal, services, terms, saved), progress, target)
        {
            Entry = entry,
            IsOnRoad = playType == GamePlayType.Normal && (entry.retryInfo.isRetry || Levels.IsNext(config)),
            Quests = playType == GamePlayType.DailyChallenage ? FindQuests(deal) : null,
        };
    }

    /// <summary>In one save point, or the booster would be both in the bag and in the saved tray.</summary>
    private static void RefundWild(LevelRun run)
    {
        PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.Wild, 1, ItemReason.BoosterUse);
        RunStore.Refresh(run);
    }

    private static QuestChain? FindQuests(GridData deal) =>
        PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().todayChallengeConfig is { } today ? new(today, RunStore.FindDaily(deal.name)) : null;
}
