using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class GamePanel
{
    private const int LastLessonLevel = 4;
    private const float FadeSeconds = 0.3f;

    private GridData? preparedDeal;
    private GamePlayType playType;

    private LandSystem Lands => this.GetSystem<LandSystem>();

    private bool ReachesNewLand => playType != GamePlayType.DailyChallenage && Lands.IsNeedBgAnim();

    /// <summary>How the level was entered, for reports.</summary>
    public int _method { get; private set; }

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
        Reports = new PlayReports(this);
        submitter = new WordSubmitter(this);
        finisher = new LevelFinisher(this);
        restarter = new LevelRestarter(this);
        boosters = new BoosterEffects(this);
        guideChain = new GuideChain(this);
        takeBackHint = new TakeBackHint(this);
        boosterButtons = [ScoutMul, Wild, HammerButton, Shuffle, ShowBest];
        foreach (var button in boosterButtons) button.Init(this);
        Ad_Multiple.Init(this);
        Hammer.Init(this);
        PileButtons.Init(this);
        LostWords.Init(this, lostWordBtn);
        AdHelp.Init(this);
        adMagicRoot.Init(this);
    }

    /// <summary>Arguments: the level, its deal or null, how it was entered, the play type.</summary>
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var config = ListHelper.TryGet<LevelConfig>(args, 0) ?? this.GetSystem<LevelSystem>().GetLevelConfig(Levels.GetCurLevel());
        preparedDeal = ListHelper.TryGet<GridData>(args, 1);
        _method = ListHelper.TryGet(args, 2, 0);
        playType = ListHelper.TryGet(args, 3, GamePlayType.Normal);
        joinIslandRush = config.id == Levels.GetCurLevel() && this.GetSystem<IslandRushSystem>().IsParticipating();
        bg.Land = ReachesNewLand ? Lands.GetCurBg() : Lands.GetBgLevel(config.id);
        if (config.id > LastLessonLevel) this.GetSystem<FeatureSystem>().UnlockFeature(FeatureDefine.HowToPlay, isEnabled: true);
        center.AutoGrid();
        GameStart(config, restart: null);
        CoverAll().Forget();
    }

    protected override void OnClose()
    {
        EndRun();
        UIMgr.S.ClosePanel<GameTipPanel>();
        base.OnClose();
    }

    /// <summary>Plays another level as a demo.</summary>
    internal void PlayDemo(LevelConfig config)
    {
        preparedDeal = this.GetSystem<LevelSystem>().GetCardData(config);
        GameStart(config, restart: null);
    }

    /// <summary>Begins a run of the level on this screen, in place of the one before.</summary>
    internal void GameStart(LevelConfig config, RestartTerms? restart)
    {
        EndRun();
        if (playType != GamePlayType.DailyChallenage) Levels.SetCurOpenLevel(config.id);
        if (restart != null) _method = restart.Kind;
        CardMono.ShowsScore = Levels.GetCurLevel() >= GamePanelHelper.GetScoreDisPlayLevel();
        CardMono.HasLargeScore = GamePanelHelper.IsStarLesson(config.id);
        Extra.Visable(GamePanelHelper.ShowsExtraPile && !GamePanelHelper.IsPileLesson(config.id));
        // A level of the road is dealt anew each time, a daily challenge always alike.
        Run = LevelStarter.Begin(config, playType, playType == GamePlayType.Normal ? preparedDeal : preparedDeal?.Clone(Levels.GetUID), restart);
        if (playType == GamePlayType.Normal) preparedDeal = null;
        Board = new BoardView(Run.Board, new BoardStage(gridCards, Tray, Extra, () => Remain.RemainIcon.Position, () => Wild.Node.Position));
        Board.Tapped += OnCardTapped;
        Board.TrayChanged += RefreshTray;
        Board.Refused += OnCardRefused;
        Board.PileChanged += PileButtons.Refresh;
        Board.CardLanded += Remain.CountDown;
        Reports.ReportBegin(isResumed: Run.Progress.baseCardDataList is { Count: > 0 });
        RefreshAll();
        LostWords.Begin();
        AdHelp.ResetTrigger();
        adMagicRoot.Begin();
        DealCardAnim(Run).Forget();
    }

    /// <summary>Nothing below needs to be drawn once the screen has faded in.</summary>
    private async Task CoverAll()
    {
        await WaitForSeconds(FadeSeconds);
        hideMask = PanelHideMask.Hide;
    }

    private void EndRun()
    {
        if (Run == null!) return;
        Hammer.PutBack();
        Run.TryEnd();
        Board.Close();
    }

    /// <summary>Where the extra pile is explained it comes last and all at once.</summary>
    private Task ShowPile()
    {
        Extra.PopIn();
        return Board.DealPileAnim(atOnce: true);
    }

    private async Task DealCardAnim(LevelRun run)
    {
        using (run.Touch.Close())
        {
            if (ReachesNewLand) await landUnlock.Play(bg);
            var isPileLesson = GamePanelHelper.IsPileLesson(run.level);
            var pile = Extra.Node.Active && !isPileLesson ? Board.DealPileAnim() : Task.CompletedTask;
            await Board.DealCardAnim(isSparing: run.IsDailyChallenge);
            // The last cards are still on their way: a tap would miss them, and a lesson lift them out of their flight.
            await Wait.Seconds(BoardView.SettleSeconds, Node);
            await pile;
            if (isPileLesson) await ShowPile();
        }
        RefreshTray();
        EnumEventSystem.S.Send(EventID.DealCardFinish);
        EarlyRescue.Check(this).Forget();
        if (run.Board.IsWon) finisher.GameOver();
        else await guideChain.TryGuide(tryGuideScout: true);
    }
}
