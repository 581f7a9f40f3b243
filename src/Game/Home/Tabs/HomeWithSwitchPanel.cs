using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The bar below the home screen, which leads to the book shelf, the profile, the shop and the lands. Its argument is the home screen.</summary>
[UIInfoConfig(nameof(HomeWithSwitchPanel), isPermanent: true)]
public sealed class HomeWithSwitchPanel : AbstractPanel
{
    private const float PollSeconds = 3;

    /// <summary>A chosen tab is nearly twice as wide as the other four.</summary>
    private const float WidthsInBar = 5.929f;

    private readonly List<HomeWithSwitchPanel_Switch> tabs = [];

    [Bound("SafeArea/++Switch")] private readonly Node row = null!;
    [Bound] private readonly Node bookWordGuide = null!, bookWordClaimGuide = null!, topMask = null!;

    private HomePanel home = null!;
    private HomeTab current = HomeTab.Home;

    /// <summary>Hears of every tab that is chosen, before its screen opens.</summary>
    public event Action<HomeTab>? Switched;

    public HomeTab Current => current;

    public HomeWithSwitchPanel_Switch GetSwitch(HomeTab tab) => tabs[(int)tab];

    /// <summary>Chooses a tab as if the player had tapped it.</summary>
    public void SetSwitch(HomeTab tab) => GetSwitch(tab).Choose();

    /// <summary>Dims the home screen and its tabs, for something that is lifted above them.</summary>
    public void UpdateTopMask(bool show) => topMask.Active = show;

    /// <summary>Points at the shelf because found words wait there; false when there is no shelf to go to.</summary>
    public bool ShowBookWordClaimGuide() => ShowHint(bookWordClaimGuide);

    /// <summary>The same, for a great many words.</summary>
    public bool ShowBookWordGuide() => ShowHint(bookWordGuide);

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

    private void RefreshRedPoint() => GetSwitch(HomeTab.Shop).SetRedPoint(SaveDataMgr.S.GetData<DailyRewardData>().HasFreeCoins());

    private void OnSwitch(HomeWithSwitchPanel_Switch chosen)
    {
        if (chosen.Tab == current) return;
        current = chosen.Tab;
        RefreshLines();
        EventReportMgr.S.ReportEventByConfig("home_icon_click", new() { ["icon_name"] = current.ToString(), ["lock_state"] = IsOpen(current) ? 1 : 0 });
        AudioHelper.PlaySound(1);
        Switched?.Invoke(current);
        OpenScreen();
        RefreshRedPoint();
    }

    private void OpenScreen()
    {
        switch (current)
        {
            case HomeTab.Bookshelf: home.SwitchToBook(); break;
            case HomeTab.Profile: home.SwitchToProfile(); break;
            case HomeTab.Home: home.SwitchToMain(); break;
            case HomeTab.Shop: home.SwtichToShop(); break;
            case HomeTab.Landscapes when this.GetModel<JournalModel>().IsUnlock(): OpenJournal(); break;
            case HomeTab.Landscapes: home.SwitchToLand(); break;
        }
    }

    /// <summary>Once it is open, the travel journal takes the tab of the lands.</summary>
    private void OpenJournal()
    {
        GetSwitch(HomeTab.Landscapes).Node.Find<MyText>("On/Name")!.SetKeyValue(LanguageDefine.journal_icon);
        home.SwitchToJournal();
    }

    private bool IsOpen(HomeTab tab) => tab switch
    {
        HomeTab.Bookshelf => this.GetModel<BookShelfModel>().IsUnlock(),
        HomeTab.Landscapes => this.GetModel<JournalModel>().IsUnlock(),
        _ => true,
    };

    private bool ShowHint(Node hint)
    {
        if (GetSwitch(HomeTab.Bookshelf).IsLocked) return false;
        hint.Active = true;
        return true;
    }
}
