using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class GamePanel
{
    private const int LastLevelWithoutBanner = 3;
    private const int PileAppears = 44;
    private const float PileSeconds = 0.75f;
    private const float FadeSeconds = 0.3f;

    private GridData? preparedDeal;
    private GamePlayType playType;

    private LandSystem Lands => this.GetSystem<LandSystem>();

    private bool IsInRace => this.GetSystem<IslandRushSystem>().IsParticipating(Run.joinIslandRush);

    protected override void OnUIInit()
    {
        base.OnUIInit();
        var lifted = new Node("Cards", topCanvas) { Size = Vector2.Zero };
        GameSortingOrder.TopParent = lifted;
        center.Changed += () =>
        {
            lifted.Scale = new(center.Scale);
            Board?.Refit();
        };
        Node.GetOrAdd<BannerPanelAdapterTool>().onScreenChange = center.AutoGrid;
        submitter = new WordSubmitter(this);
        finisher = new LevelFinisher(this);
        Restarter = new LevelRestarter(this);
        boosters = new BoosterEffects(this);
        guideChain = new GuideChain(this);
        takeBackHint = new TakeBackHint(this);
        boosterButtons = [ScoutMul, Wild, HammerButton, Shuffle, ShowBest];
        foreach (var button in boosterButtons) button.Init(this);
        Ad_Multiple.Init();
        Hammer.Init(this);
        PileButtons.Init(OnRestartBtn);
        LostWords.Init(lostWordBtn);
        AdHelp.Init(this);
        adMagicRoot.Init(this);
        Quest.AddEvent(this);
        SendEvent(EventID.Pool_Gamepanel_Add);
    }

    /// <summary>Arguments: the level, its deal or null, how it was entered, the play type, the free retry that it is.</summary>
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        if (Levels.GetCurLevel() > LastLevelWithoutBanner) GameAdMgr.S.ShowBanner();
        config = ListHelper.TryGet<LevelConfig>(args, 0) ?? this.GetSystem<LevelSystem>().GetLevelConfig(Levels.GetCurLevel());
        preparedDeal = ListHelper.TryGet<GridData>(args, 1);
        playType = ListHelper.TryGet(args, 3, GamePlayType.Normal);
        var entry = new LevelEntry(
            ListHelper.TryGet(args, 2, 0), ListHelper.TryGet(args, 4, default(RetryInfo)),
            joinIslandRush: this.GetSystem<IslandRushSystem>().Counts(config, playType));
        if (playType == GamePlayType.DailyChallenage) RegisterCloseAction(PlayedLanguage.S.UseEnglish().Dispose);
        if (config.id > LevelRun.LastLessonLevel) this.GetSystem<FeatureSystem>().UnlockFeature(FeatureDefine.HowToPlay, isEnabled: true);
        center.AutoGrid();
        try
        {
            var goesOn = playType != GamePlayType.DailyChallenage && !entry.retryInfo.isRetry;
            GameStart(config, entry, restart: null, reachesNewLand: goesOn && IsNeedPlayBgUnlockAnim());
        }
        catch (Exception problem)
        {
            // A screen without a level would take no tap, so the player gets the one below.
            HostLog.Error($"Level {config.id} cannot be dealt", problem);
            CloseSelfPanel();
            return;
        }
        OpenDependPanel<GameFloatingPanel>();
        CoverAll().Forget();
    }

    protected override void OnClose()
    {
        EndRun();
        GameAdMgr.S.HideBanner();
        UIMgr.S.ClosePanel<GameTipPanel>();
        UIMgr.S.ClosePanel<DictionaryPanel>();
        // It has to be gone before the home screen looks whether the player is back.
        CloseDependPanel<GameFloatingPanel>();
        SendEvent(EventID.Pool_Gamepanel_Remove);
        base.OnClose();
    }

    /// <summary>Begins a run of the level on this screen, in place of the one before.</summary>
    /// <param name="reachesNewLand">The player is greeted there before the deal.</param>
    internal void GameStart(LevelConfig level, LevelEntry entry, RestartTerms? restart, bool reachesNewLand = false)
    {
        EndRun();
        config = level;
        if (playType != GamePlayType.DailyChallenage) Levels.SetCurOpenLevel(config.id);
        if (restart != null && playType != GamePlayType.DailyChallenage) entry = entry with { Method = restart.Kind };
        CardMono.ShowsScore = GameEditorConfig.S.isDemoPlay || GamePanelHelper.ShowsPoints;
        CardMono.HasLargeScore = GamePanelHelper.IsStarLesson(config.id);
        Extra.Visable(GamePanelHelper.HasExtraPile(playType) && !GamePanelHelper.IsPileLesson(config.id));
        if (restart != null && playType == GamePlayType.DailyChallenage) preparedDeal = this.GetSystem<DailyChallengeSystem>().GetTodayGridData() ?? preparedDeal;
        // A level of the road is dealt anew each time, a daily challenge always alike.
        Run = LevelStarter.Begin(config, playType, entry, playType == GamePlayType.Normal ? preparedDeal : preparedDeal?.Clone(Levels.GetUID), restart);
        if (playType == GamePlayType.Normal) preparedDeal = null;
        CheckGameBg(reachesNewLand);
        PileButtons.Begin(Run);
        Ad_Multiple.Begin(Run);
        Board = new BoardView(Run.Board, new BoardStage(gridCards, Tray, Extra, () => Remain.RemainIcon.Position, () => Wild.Node.Position));
        Board.Tapped += OnCardTapped;
        Board.Selected += Reports.ReportSelect;
        Board.Refused += OnCardRefused;
        Board.OpenCardsChanged += PileButtons.Refresh;
        Board.OpenCardsChanged += LostWords.RefreshBtnShowWord;
        Reports.ReportBegin(isResumed: Run.Progress.baseCardDataList is { Count: > 0 });
        LostWords.InitLostWord(Run);
        RefreshAll();
        Quest.Init(Run.Quests);
        this.GetModel<WordMapModel>().Prepare();
        AdHelp.ResetTrigger();
        adMagicRoot.Begin();
        DealCardAnim(Run, reachesNewLand).Forget();
    }

    /// <param name="reachesNewLand">The player still stands in the land before.</param>
    private void CheckGameBg(bool reachesNewLand)
    {
        if (IsInRace) bg.Land = LandSystem.IslandRushLand;
        else bg.Land = reachesNewLand || playType == GamePlayType.DailyChallenage ? Lands.GetCurBg() : Lands.GetBgLevel(config.id);
    }

    private void EndRun()
    {
        if (Run == null!) return;
        Hammer.PutBack();
        finisher.PutScoreBack();
        Run.TryEnd();
        Board?.Close();
    }

    /// <summary>Where the extra pile is explained it comes last and all at once.</summary>
    private Task ShowPile()
    {
        AudioHelper.PlaySound(PileAppears);
        Extra.PopIn();
        return Task.WhenAll(Board.DealCard(), Wait.Seconds(PileSeconds, Board.Cards));
    }

    /// <summary>The new land has the screen to itself, and its time does not count for the level.</summary>
    private async Task PlayBgUnlockAnim(LevelRun run)
    {
        var time = run.Progress.time;
        column.Alpha = 0;
        await landUnlock.Play(bg, keepsGround: IsInRace);
        column.FadeTo(1, FadeSeconds);
        run.Progress.time = time;
    }

    private async Task DealCardAnim(LevelRun run, bool reachesNewLand)
    {
        using (run.Touch.Close())
        {
            if (reachesNewLand) await PlayBgUnlockAnim(run);
            await Hurry.AtClick(this, DealCards(run));
        }
        RefreshTray();
        EnumEventSystem.S.Send(EventID.DealCardFinish);
        EarlyRescue.Check(run, Board.Cards).Forget();
        if (run.Board.IsWon) finisher.GameOver();
        else if (run.IsDailyChallenge) DailyGuides.TryGuide();
        else await guideChain.TryGuide(tryGuideScout: true);
    }

    private async Task DealCards(LevelRun run)
    {
        var isPileLesson = GamePanelHelper.IsPileLesson(run.level);
        var pile = isPileLesson ? Task.CompletedTask : Board.DealDataCardAnim();
        await Board.DealCardAnim(isSparing: run.IsDailyChallenge);
        // The last cards are still on their way: a tap would miss them, and a lesson lift them out of their flight.
        await Wait.Seconds(BoardView.SettleSeconds, Board.Cards);
        await pile;
        if (isPileLesson) await ShowPile();
    }
}
