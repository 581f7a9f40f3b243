namespace MainGame;

/// <remarks>The screens of the tabs stand over the home screen and close with it.</remarks>
public sealed partial class HomePanel
{
    private static readonly string[] TabScreens = [nameof(LandPanel), nameof(BookShelfPanel), "ShopPanel", nameof(JournalPanel), nameof(ProfilePanel)];

    public void SwitchToLand() => SwitchTo(nameof(LandPanel));

    public void SwitchToBook() => SwitchTo(nameof(BookShelfPanel));

    public void SwtichToShop() => SwitchTo("ShopPanel", 2);

    public void SwitchToJournal() => SwitchTo(nameof(JournalPanel));

    public void SwitchToProfile() => SwitchTo(nameof(ProfilePanel), null, 1);

    public void SwitchToMain() => CloseTabScreens(except: null);

    /// <summary>A level opens the shop too, and would get the one of the tab, which has no way back.</summary>
    private void LeaveShop()
    {
        if (homeWithSwitchPanel is { Current: HomeTab.Shop } tabs) tabs.SetSwitch(HomeTab.Home);
    }

    /// <summary>The screen that goes stays until the new one is there.</summary>
    private void SwitchTo(string screen, params object?[] args) =>
        FeaturePanels.OpenDependant(this, screen, _ => CloseTabScreens(except: screen), args);

    private void CloseTabScreens(string? except)
    {
        foreach (var screen in TabScreens)
            if (screen != except) FeaturePanels.CloseDependant(this, screen);
    }
}
