using ZendaFramework;

namespace MainGame;

/// <remarks>The screen behind each tab. The home screen owns them.</remarks>
public sealed partial class HomeWithSwitchPanel
{
    public void SwtichToBook() => home.SwitchToBook();

    public void SwtichToProfile() => home.SwitchToProfile();

    public void SwtichToMain() => home.SwitchToMain();

    public void SwtichToShop() => home.SwtichToShop();

    public void SwtichToLand() => home.SwitchToLand();

    /// <summary>Once it is open, the travel journal takes the tab of the lands.</summary>
    public void SwitchToJournal()
    {
        GetSwitch(HomeTab.Landscapes).Node.Find<MyText>("On/Name")!.SetKeyValue(LanguageDefine.journal_icon);
        home.SwitchToJournal();
    }

    private void OpenScreen()
    {
        switch (current)
        {
            case HomeTab.Bookshelf: SwtichToBook(); break;
            case HomeTab.Profile: SwtichToProfile(); break;
            case HomeTab.Home: SwtichToMain(); break;
            case HomeTab.Shop: SwtichToShop(); break;
            case HomeTab.Landscapes when this.GetModel<JournalModel>().IsUnlock(): SwitchToJournal(); break;
            case HomeTab.Landscapes: SwtichToLand(); break;
        }
    }
}
