/*
 * Shows a level's title, difficulty, stars, card count and bonus goal, and starts the level from
 * there. OnPanelOpen turns the arguments of Open into config, gridData, landId and method, which
 * the other methods then read. ShowStreak holds isCanClick false while the streak row animates; a
 * play request made meanwhile is kept in isPlayWanted and carried out when the animation ends.
 * PlayLevel and OnClose share gotoGame, through which closeCallback learns whether the popup
 * closed for play.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows a level before it is played.</summary>
[UIInfoConfig(nameof(SelectLevelPanel))]
public sealed class SelectLevelPanel : AbstractPanel
{
    /// <summary>
    /// Marks a popup that was not opened from a land, so PlayLevel skips LeaveLands.
    /// </summary>
    private const int NoLand = -1;

    /// <summary>
    /// Indexed by config.diff, so a level's diff has to lie between 0 and 2. A diff of 1 gives the
    /// style "ribbon red", a red button and the hard mark; 0 keeps the blue ribbon but turns the
    /// button green.
    /// </summary>
    private static readonly string[] Colors = ["blue", "red", "purple"];

    [Bound("Sheet/Ribbon")] private readonly Shape ribbon = null!;
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly Node difficulty = null!, hard = null!, veryHard = null!;
    [Bound] private readonly StarRow starGo = null!;
    [Bound] private readonly MyText cardNum = null!;
    [Bound("Sheet/Goal/Line")] private readonly Node goalLine = null!;
    [Bound] private readonly GoalRow bonus = null!;
    [Bound("Sheet/ScoutGiftGo")] private readonly StreakRow streak = null!;
    [Bound] private readonly MyButton startBtn = null!, scoutGIftBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;
    [Bound] private readonly LightweightTaskItem taskItem = null!;
    [Bound] private readonly Node transDouble = null!;

    private LevelConfig config = null!;
    private GridData gridData = null!;
    private int landId;
    private int method;
    /// <summary>
    /// False from the start of ShowStreak until its finally block.
    /// </summary>
    private bool isCanClick;
    private bool isPlayWanted;
    private bool gotoGame;

    /// <summary>Hears, when the popup closes, whether the player went on to play.</summary>
    public Action<bool>? closeCallback { get; set; }

    /// <summary>Runs when the play screen is open.</summary>
    public Action? playCallback { get; set; }

    public Node ScoutGiftGo => streak.Node;

    public MyButton StartBtn => startBtn;

    /// <param name="landId">The land whose list the player picked the level from.</param>
    /// <param name="method">How the player got here, for reports.</param>
    /// <param name="whenOpen">Sets <see cref="closeCallback"/> or <see cref="playCallback"/>.</param>
    public static void Open(int level, int landId = NoLand, int method = 0, Action<SelectLevelPanel>? whenOpen = null) =>
        UIMgr.S.OpenPanel<SelectLevelPanel>(panel => whenOpen?.Invoke((SelectLevelPanel)panel), level, landId, method);

    /// <summary>Begins the level, as soon as the popup has shown what it is busy with.</summary>
    public void PlayLevel()
    {
        isPlayWanted = true;
        // The wish is already noted, so ShowStreak calls this method again once the streak has
        // settled.
        if (!isCanClick) return;
        if (landId != NoLand) LeaveLands();
        // Has to be set before CloseSelfPanel, because OnClose hands it to closeCallback.
        gotoGame = true;
        VibrateHelper.VibrateTest(1);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Home_Level_Button_Play_Cick, new() { ["Level_Num"] = config.id });
        CloseSelfPanel();
        SendEvent(EventID.CloseHomePanel);
        GameUIHelper.OpenGamePanel(config, gridData, method, GamePlayType.Normal, () =>
        {
            EnumEventSystem.S.Send(EventID.GameStart);
            playCallback?.Invoke();
        }, FreeRetry.Find(config.id));
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        var level = ListHelper.TryGet<int>(args, 0);
        // Nobody loses an open free retry by going past it.
        if (level == levels.GetCurLevel()) level = levels.GetRoadLevel();
        landId = ListHelper.TryGet(args, 1, NoLand);
        method = ListHelper.TryGet<int>(args, 2);
        config = this.GetSystem<LevelSystem>().GetLevelConfig(level);
        gridData = this.GetSystem<LevelSystem>().GetAndTrySaveGridData(level);
        gotoGame = false;
        RefreshAll(levels.GetLevelData(level));
        // Comes after config is set, since it compares config.id with the road level. It is not
        // awaited, so opening does not wait for the animation.
        ShowStreak().Forget();
    }

    protected override void AddEvent()
    {
        OnClick(startBtn, PlayLevel);
        OnClick(closeBtn, OnCloseBtn);
        OnClick(scoutGIftBtn, OnScoutGiftBtn);
        // In the other language the player stands at another level.
        RegisterEvent(EventID.ChangeConfigLanguage, (_, _) => CloseSelfPanel());
    }

    protected override void OnClose()
    {
        GlobalVar.CurHandId = 1;
        SendEvent(EventID.HandGuideRefresh);
        // True only when PlayLevel got past its isCanClick check; the close button and a language
        // change leave it false.
        closeCallback?.Invoke(gotoGame);
    }

    /// <summary>The player comes back to the home screen, and from there to the land.</summary>
    private void LeaveLands()
    {
        this.GetModel<LandModel>().curLandId = landId;
        UIMgr.S.ClosePanel<LandInfoPanel>();
        UIMgr.S.FindPanel<HomePanel>()?.homeWithSwitchPanel?.SetSwitch(HomeTab.Home);
        UIMgr.S.ClosePanel<LandPanel>();
    }

    private void RefreshAll(LevelData result)
    {
        title.Value = I18NMgr.GetCurStr(LanguageDefine.Home_Start_Title, config.id);
        ribbon.StyleName = title.StyleName = $"ribbon {Colors[config.diff]}";
        startBtn.SetColor(config.diff == 0 ? "green" : Colors[config.diff]);
        difficulty.Active = config.diff > 0;
        hard.Active = config.diff == 1;
        veryHard.Active = config.diff == 2;
        starGo.Show(result.Star);
        cardNum.Value = Figures.Write(LevelSystem.CountCardsToClear(gridData));
        var goal = BonusGoal.Read(config.bonusType, config.bonusNum);
        // Without a goal the row and its line vanish together, and the row is not filled.
        goalLine.Active = bonus.Node.Active = goal != null;
        if (goal != null) bonus.Show(goal, result.Bonus, GlobalVar.BonusReward);
        taskItem.ShowCurrentTask();
        transDouble.Active = this.GetModel<ItemModel>().GetTaskDounlleRemainTime() > 0;
    }

    /// <summary>The streak counts for the player's current level only.</summary>
    private async Task ShowStreak()
    {
        isCanClick = false;
        try
        {
            // Where the row stays hidden nothing is awaited, so isCanClick is true again before
            // OnPanelOpen returns.
            streak.Node.Active = this.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.ScoutGift)
                && config.id == SaveDataMgr.S.GetData<LevelsData>().GetRoadLevel();
            if (streak.Node.Active) await streak.TryPlayScoutAnim();
        }
        finally
        {
            // Stands in finally, so that a failing animation does not leave the buttons dead.
            // hasOpen is checked because a language change can close the popup while the animation
            // runs, and a closed popup must not start a level.
            isCanClick = true;
            if (isPlayWanted && hasOpen) PlayLevel();
        }
    }

    private void OnScoutGiftBtn()
    {
        if (isCanClick && !UIMgr.S.IsOpenOrLoading<GuideUnlockScoutGiftPanel>()) UIMgr.S.OpenPanel<GuideScoutGiftPanel>();
    }

    private void OnCloseBtn()
    {
        // A tap during the animation is dropped here, not kept for later as in PlayLevel.
        if (!isCanClick) return;
        CloseSelfPanel("Close", 0);
    }
}
