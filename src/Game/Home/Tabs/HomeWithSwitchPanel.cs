using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The bar below the home screen, which leads to the book shelf, the profile, the shop and the lands.</summary>
[UIInfoConfig(nameof(HomeWithSwitchPanel), isPermanent: true)]
public sealed partial class HomeWithSwitchPanel : AbstractPanel
{
    private const float PollSeconds = 3;

    /// <summary>A chosen tab is nearly twice as wide as the other four.</summary>
    private const float WidthsInBar = 5.929f;

    private readonly List<HomeWithSwitchPanel_Switch> tabs = [];

    [Bound("SafeArea/++Switch")] private readonly Node row = null!;
    [Bound] private readonly Node bookWordGuide = null!, bookWordClaimGuide = null!, topMask = null!;

    private HomePanel home = null!;
    private HomeTab current = HomeTab.Home;
    private Action<HomeTab>? switchCallback;

    public HomeTab Current => current;

    public static void Open(HomePanel home, Action<HomeWithSwitchPanel> whenOpen) =>
        home.OpenDependPanel<HomeWithSwitchPanel>(5, panel => whenOpen((HomeWithSwitchPanel)panel), home);

    public HomeWithSwitchPanel_Switch GetSwitch(HomeTab tab) => tabs[(int)tab];

    /// <summary>Chooses a tab as if the player had tapped it.</summary>
    public void SetSwitch(HomeTab tab) => GetSwitch(tab).SetToggle(true);

    /// <summary>Hears of every tab that is chosen, before its screen opens.</summary>
    public void AddSwitchCallback(Action<HomeTab> callback) => switchCallback += callback;

    public void RemoveSwitchCallback(Action<HomeTab> callback) => switchCallback -= callback;

    public void SetAllTogglesInteractable(bool interactable) => tabs.ForEach(tab => tab.SetInteractable(interactable));

    /// <summary>Dims the home screen and its tabs, for something that is lifted above them.</summary>
    public void UpdateTopMask(bool show) => topMask.Active = show;

    /// <summary>Points at the shelf because found words wait there.</summary>
    public void ShowBookWordClaimGuide() => bookWordClaimGuide.Active = true;

    /// <summary>The same, for a great many words.</summary>
    public void ShowBookWordGuide() => bookWordGuide.Active = true;

    /// <summary>The shop has free coins.</summary>
    public bool CanShowReddot() => SaveDataMgr.S.GetData<DailyRewardData>().HasFreeCoins();

    public bool CanShowJournalReddot() => this.GetSystem<JournalSystem>().CanShowJournalReddot();

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        home = ListHelper.TryGet<HomePanel>(args, 0)!;
        tabs.AddRange(row.AllBelow<HomeWithSwitchPanel_Switch>(includeInactive: true));
        foreach (var tab in tabs)
        {
            tab.Chosen += OnSwitch;
            tab.SetWidth(row.Width / WidthsInBar);
        }
        RefreshLines();
        RefreshRedPoint();
        TweenHelper.AddTimer(-1, PollSeconds, RefreshRedPoint, Node);
    }

    private void RefreshLines()
    {
        for (var i = 0; i < tabs.Count - 1; i++) tabs[i].SetLine(current != (HomeTab)i && current != (HomeTab)(i + 1));
    }

    private void RefreshRedPoint() => GetSwitch(HomeTab.Shop).SetRedPointState(CanShowReddot());

    private void OnSwitch(HomeWithSwitchPanel_Switch chosen)
    {
        if (chosen.Tab == current) return;
        current = chosen.Tab;
        RefreshLines();
        EventReportMgr.S.ReportEventByConfig(
            GameReportEvents.home_icon_click, new() { ["icon_name"] = current.ToString(), ["lock_state"] = IsOpen(current) ? 1 : 0 });
        AudioHelper.PlaySound(1);
        switchCallback?.Invoke(current);
        OpenScreen();
        RefreshRedPoint();
    }

    private bool IsOpen(HomeTab tab) => tab switch
    {
        HomeTab.Bookshelf => this.GetModel<BookShelfModel>().IsUnlock(),
        HomeTab.Landscapes => this.GetModel<JournalModel>().IsUnlock(),
        _ => true,
    };
}
