using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The home screen: the land that the player has reached, the way into the next level, and the ways to every feature. It
/// stays open below everything else.
/// </summary>
[UIInfoConfig(nameof(HomePanel), isPermanent: true)]
public sealed partial class HomePanel : AbstractPanel
{
    private const float LessonAtMost = 2;

    /// <summary>Long enough for one popup to follow another, and for a new day to begin.</summary>
    private const float CalmSeconds = 0.6f;

    [Bound] private readonly LandGround bg = null!;
    [Bound("SafeArea")] private readonly Animator safeArea = null!;
    [Bound("SafeArea/Bottom/+StartBtn/Btn")] private readonly MyButton startBtn = null!;
    [Bound] private readonly MyButton settingBtn = null!, fbBtn = null!;
    [Bound] private readonly PlayerHeadItem playerHeadItem = null!;
    [Bound] private readonly Node fbReward = null!;
    [Bound("SafeArea/Top/Right/+FBBtn/+FBReward/Content/Label")] private readonly MyText fbTxt = null!;
    [Bound("SafeArea/Center/+centerRight")] private readonly HomeColumn offers = null!;
    [Bound("SafeArea/Bottom/+StartBtn/+HandGuide")] private readonly GuideHand handGuide = null!;
    [Bound("SafeArea/Center")] private readonly Node center = null!;

    private HomeArrival arrival = null!;
    private HomePopups popups = null!;
    private float calm;

    /// <summary>Something runs that taps would disturb.</summary>
    public bool noTouch { get; set; }

    /// <summary>The player has the screen to himself, and no notice lies on it.</summary>
    public bool IsCalm => calm >= CalmSeconds;

    /// <summary>The player went straight into a level when the game started.</summary>
    public bool isOpenGamePanel { get; private set; }

    /// <summary>What the notification said that the game was opened from; it is acted on once.</summary>
    public string? notiData { get; set; }

    public HomeWithSwitchPanel? homeWithSwitchPanel { get; private set; }

    [field: Bound("SafeArea/Bottom/+StartBtn")] public HomeStartButton StartBtn { get; } = null!;

    [field: Bound("SafeArea/Top/Right/+Top_Coin")] public Top_Coin Top_Coin_Top_Coin { get; } = null!;

    [field: Bound("SafeArea/Top/+Top_Camera")] public HomePanel_Camera Top_Camera_HomePanel_Camera { get; } = null!;

    [field: Bound("SafeArea/Top/+TopTask")] public HomePanel_TopTask TopTask { get; } = null!;

    [field: Bound("SafeArea/Center/+centerLeft/+Spin")] public HomePanel_Spin Spin_HomePanel_Spin { get; } = null!;

    [field: Bound("SafeArea/Center/+centerLeft/+Box")] public HomePanel_Box Box_HomePanel_Box { get; } = null!;

    [field: Bound("SafeArea/Center/+centerLeft/+DailyTask")] public HomePanel_DailyTask DailyTask_HomePanel_DailyTask { get; } = null!;

    [field: Bound("SafeArea/Center/+centerLeft/+DaiyChallenge")] public HomePanel_DailyChallenge DaiyChallenge_HomePanel_DailyChallenge { get; } = null!;

    [field: Bound("SafeArea/Center/+centerLeft/+IslandRush")] public HomePanel_IslandRush IslandRush_HomePanel_IslandRush { get; } = null!;

    [field: Bound("SafeArea/Center/+centerRight/+DeepDiveJourney")] public HomePanel_DeepDiveJourney DeepDiveJourney { get; } = null!;

    [field: Bound("SafeArea/Flights")] internal EarningsFlight Flights { get; } = null!;

    internal List<HomeEntry> Entries { get; private set; } = [];

    /// <summary>False when its layout is damaged: the player could do nothing with what he sees.</summary>
    internal bool IsUsable { get; private set; }

    internal static int CurLevel => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    /// <summary>Arranges the offers after some of them have come or gone.</summary>
    public void Arrange() => offers.Arrange();

    /// <summary>The game has started and shows this screen, or a level in front of it.</summary>
    /// <param name="notification">What the game was opened from; null when it was opened by itself.</param>
    public void Arrive(bool goesToLevel, string? notification)
    {
        isOpenGamePanel = goesToLevel;
        notiData = notification;
        arrival.HomeAnim(isFirst: true);
        ReminderCardPanel.ShowWhenCalm(this).Forget();
    }

    /// <summary>The player has tapped a notification on this screen, so no level stands in front of it any more.</summary>
    public void ActOnNotification(string notification)
    {
        isOpenGamePanel = false;
        notiData = notification;
        new PushAction(this).OnNotificationReceived();
    }

    /// <summary>Lets everything in that the player has earned since the last visit.</summary>
    public void HomeRefreshAnim()
    {
        RefreshAll();
        arrival.HomeAnim(isFirst: false);
    }

    /// <summary>Opens the star box if it is full; false when it is not, or one is being opened.</summary>
    /// <param name="rewardCloseCallBack">Runs when the player has taken the reward.</param>
    /// <param name="openBoxId">The box of the lesson, or 0.</param>
    public bool CollectBox(Action? rewardCloseCallBack, int openBoxId) =>
        this.GetSystem<StarBoxSystem>().CanOpen() && Box_HomePanel_Box.ClaimBox(rewardCloseCallBack, openBoxId);

    /// <summary>Shows the current level's popup, from wherever the player is.</summary>
    /// <param name="closeCallback">Hears whether the player went on to play.</param>
    public void ForceOpenLevelPanel(Action<bool>? closeCallback)
    {
        homeWithSwitchPanel?.SetSwitch(HomeTab.Home);
        SelectLevelPanel.Open(CurLevel, whenOpen: panel => panel.closeCallback = closeCallback);
    }

    /// <summary>
    /// Opens a lesson over this screen. The buttons rest until its dim lies over them, or an eager player would get past it, after
    /// every level.
    /// </summary>
    internal async Task Teach<T>() where T : HomeGuide
    {
        noTouch = true;
        UIMgr.S.OpenTopPanel<T>();
        await Wait.Until(() => UIMgr.S.FindPanel<T>() is { hasOpen: true } || !UIMgr.S.IsOpenOrLoading<T>(), LessonAtMost, Node);
        noTouch = false;
    }

    /// <summary>What follows an arrival: at most one popup or hint. False when there is none and the player can go on.</summary>
    internal bool AfterHomeAnim(bool isFirst, bool isLevelWanted = false)
    {
        FeatureCheck();
        var isBusy = popups.Exclusive(isFirst, isLevelWanted);
        // A popup would lie under its words.
        if (!isBusy) this.GetSystem<FaceBookSystem>().TellOfAccount();
        Sequential();
        this.GetSystem<DailyTaskSystem>().TriggerToShowTaskPopCard(TaskPopScene.Home);
        return isBusy;
    }

    internal void Sequential()
    {
        foreach (var entry in Entries) entry.Refresh();
        Arrange();
    }

    protected override void OnUIInit()
    {
        arrival = new HomeArrival(this, safeArea);
        popups = new HomePopups(this);
        Entries = center.AllBelow<HomeEntry>(includeInactive: true);
        if (!Switches.IsHomeSwitch) AddFootTiles();
        base.OnUIInit();
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        Entries.ForEach(entry => entry.Init(this));
        Top_Camera_HomePanel_Camera.Init();
        TopTask.Init(this);
        if (Switches.IsHomeSwitch) HomeWithSwitchPanel.Open(this, panel => homeWithSwitchPanel = panel);
        SetActivityIconScale();
        RefreshAll();
        TweenHelper.AddTimer(-1, 1, ShowWhatTimeChanges, Node);
        IsUsable = isWhole;
    }

    protected override void OnFrame()
    {
        var isFree = UIMgr.S.IsBackHomePanel() && !noTouch && UIMgr.S.FindPanel<DialogPanel>() is not { IsShowing: true };
        calm = isFree ? calm + Engine.Current.Clock.DeltaTime : 0;
    }

    protected override void RemoveEvent()
    {
        Entries.ForEach(entry => entry.Release());
        Top_Camera_HomePanel_Camera.RemoveEvent();
        TopTask.Release();
        Engine.Current.Resized -= SetActivityIconScale;
    }

    private void FeatureCheck() => this.GetSystem<FeatureSystem>().OnLevelPass();

    private void RefreshAll()
    {
        if (CurLevel > 13) this.GetModel<ShopModel>().TryUnlockTodayTour();
        bg.Land = this.GetSystem<LandSystem>().GetCurBg();
        StartBtn.RefreshStartBtn();
        RefreshProfile();
        fbTxt.Value = "+" + Figures.Write(FaceBookSystem.RewardCoins);
        RefreshFB();
    }

    private void RefreshProfile()
    {
        var player = SaveDataMgr.S.GetGameData();
        playerHeadItem.SetHeadById(player.GetHeadId());
        playerHeadItem.SetFrameById(player.headFrameId);
        playerHeadItem.SetRedPoint(this.GetSystem<SubscribeSystem>().IsShowNewAvatarBoardRedDot());
    }

    private void RefreshFB()
    {
        fbBtn.Node.Active = !OutsideServices.Login.IsLoggedIn;
        fbReward.Active = !SaveDataMgr.S.GetGameData().claimedFbReward;
    }

    /// <summary>Without a word a login may end, its copy may come late, and an offer may begin, whose hidden tile does not watch the clock.</summary>
    private void ShowWhatTimeChanges()
    {
        RefreshFB();
        if (!UIMgr.S.IsBackHomePanel()) return;
        var hidden = Entries.FindAll(entry => !entry.IsShown);
        foreach (var entry in hidden) entry.Refresh();
        if (hidden.Exists(entry => entry.IsShown)) Arrange();
        if (IsCalm && !HomePopups.AskWhichGame(isFirst: false)) this.GetSystem<FaceBookSystem>().TellOfAccount();
    }

    /// <summary>High windows have room for larger tiles.</summary>
    private void SetActivityIconScale()
    {
        var scale = Math.Clamp(Node.Height / CanvasScaler.Reference.Y, 1, 1.1f);
        foreach (var column in center.Children) column.Scale = new(scale);
    }
}
