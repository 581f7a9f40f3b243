/*
 * Keeps a coin figure in step with the item model and turns taps into a visit to the shop.
 * OnCreate writes the first figure and subscribes; after that item changes either count towards
 * the model's number or jump to it, and every write goes through Show. A timer refreshes the red
 * point, and OnDestroy drops the event registrations.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The player's coins at the top of a screen. They count up while coins land there; a tap leads to the shop.</summary>
public sealed class Top_Coin : MyBehaviour
{
    private const float BreathSeconds = 0.1f;
    private const float PollSeconds = 3;

    private readonly EventRegister events = new(EnumEventSystem.S);

    [Bound] private readonly MyText amount = null!;
    [Bound] private readonly Node coin = null!, plus = null!;
    [Bound(Optional = true)] private readonly Node? redPoint = null;

    /// <summary>
    /// The figure last written, even in the middle of a count, so an interrupted count goes on from
    /// what the player sees.
    /// </summary>
    private int shown;
    private Tween? count;

    /// <summary>"home" for the home screen, whose shop is a tab.</summary>
    public string where { get; set; } = "";

    public override void AutoRefresh()
    {
        if (redPoint != null) redPoint.Active = plus.Active && SaveDataMgr.S.GetData<DailyRewardData>().HasFreeCoins();
    }

    public void OnAddBtn()
    {
        // Runs before the touch check below, so a tap closes the lesson even when the game then
        // refuses to open the shop.
        if (UIMgr.S.FindPanel<GuideShopPanel>() is { } lesson) lesson.CloseSelfPanel();
        else this.GetModel<ShopModel>().TryUnlockTodayTour();
        // Leaves before the report too: a refused tap is not counted as a click.
        if (UIMgr.S.FindPanel<GamePanel>() is { } game && !game.CanTouch()) return;
        if (where == "home" && UIMgr.S.FindPanel<HomePanel>()?.homeWithSwitchPanel is { } tabs) tabs.SetSwitch(HomeTab.Shop);
        else UIMgr.S.OpenPanel<ShopPanel>();
        EventReportMgr.S.ReportEventByConfig(
            GameReportEvents.coins_bar_click, new() { ["guide"] = 1, ["coin_num"] = this.GetModel<ItemModel>().GetCoinNum() });
    }

    /// <summary>Where coins fly to.</summary>
    public Node Coin => coin;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Show(this.GetModel<ItemModel>().GetCoinNum());
        events.Register<ItemNumChangeEffect>(OnItemNumNeedRefresh);
        events.Register(EventID.CoinEffectHit, OnCoinHit);
        // The amount stays the same; only its written form may differ by language.
        events.Register(EngineEventID.OnLanguageChange, (_, _) => Show(shown));
        var button = Get<MyButton>()!;
        // Read once here, so hiding or showing the plus later does not change whether taps work.
        button.Interactable = plus.Active;
        button.AddListener(OnAddBtn);
        TweenHelper.AddTimer(-1, PollSeconds, AutoRefresh, Node);
    }

    protected override void OnDestroy() => events.UnRegisterAll();

    private void OnItemNumNeedRefresh(ItemNumChangeEffect news)
    {
        var target = this.GetModel<ItemModel>().GetCoinNum();
        // Two counts running together would both write the figure.
        count?.Kill();
        if (news.Seconds > 0) count = Tween.Int(shown, target, news.Seconds, Show).BindTo(Node);
        else Show(target);
    }

    private void OnCoinHit(int key, object?[] args)
    {
        coin.KillTweens();
        coin.Scale = new(1);
        TweenHelper.DoBreathScale(coin, 1.1f, BreathSeconds, 2);
    }

    private void Show(int coins)
    {
        shown = coins;
        amount.Value = Figures.Write(coins);
    }
}
