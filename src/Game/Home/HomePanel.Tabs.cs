using ZendaFramework;

namespace MainGame;

/// <remarks>The screens of the tabs stand over the home screen and close with it.</remarks>
public sealed partial class HomePanel
{
    public void SwitchToLand() => SwitchTo<LandPanel>();

    public void SwitchToBook() => SwitchTo<BookShelfPanel>();

    public void SwtichToShop() => SwitchTo<ShopPanel>(ShopPanel.OpenAsTab);

    public void SwitchToJournal() => SwitchTo<JournalPanel>();

    public void SwitchToProfile() => SwitchTo<ProfilePanel>(ProfilePanel.OpenAsTab);

    public void SwitchToMain()
    {
        HideOtherDependPanles(except: null);
        handGuide.Refresh();
    }

    /// <summary>A level opens the shop too, and would get the one of the tab, which has no way back.</summary>
    private void LeaveShop()
    {
        if (homeWithSwitchPanel is { Current: HomeTab.Shop } tabs) tabs.SetSwitch(HomeTab.Home);
    }

    /// <summary>The screen that goes stays until the new one is there.</summary>
    private void SwitchTo<T>(Action<AbstractPanel, Action<AbstractPanel>>? open = null) where T : AbstractPanel
    {
        handGuide.HideGuide();
        open ??= static (home, whenOpen) => home.OpenDependPanel<T>(whenOpen);
        open(this, _ => HideOtherDependPanles(except: typeof(T)));
    }

    private void HideOtherDependPanles(Type? except)
    {
        Close<LandPanel>();
        Close<BookShelfPanel>();
        Close<ShopPanel>();
        Close<JournalPanel>();
        Close<ProfilePanel>();

        void Close<T>() where T : AbstractPanel
        {
            if (typeof(T) != except) CloseDependPanel<T>();
        }
    }
}
