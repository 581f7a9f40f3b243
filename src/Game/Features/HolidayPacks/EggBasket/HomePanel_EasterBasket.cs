using ZendaFramework;

namespace MainGame;

/// <summary>The egg basket with its packs and eggs.</summary>
public sealed class HomePanel_EasterBasket : HomeEntry
{
    private bool wasOpened;

    private EasterBasketSystem System => this.GetSystem<EasterBasketSystem>();

    public override void Refresh()
    {
        Show(System.CanShow());
        ShowRedPoint(!wasOpened || System.HasEggCanRecive());
        ShowLabel(Countdown.To(System.GetEndTime(), GameClock.S.EasterBasketModelTime));
        Icon.IsGrey = !CustomExtensions.GetInternetState();
    }

    protected override void Listen() => RefreshOn(EventID.EasterBasketUnlock, EventID.EasterBasketEggRecived, EventID.InternetConnectChange);

    protected override void OnSecond() => Refresh();

    protected override void OnBtn()
    {
        if (!CustomExtensions.GetInternetState())
        {
            EnumEventSystem.S.Send(EventID.DialogTxt, I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des1));
            return;
        }
        FeaturePanels.Open("EasterBasketPanel");
        AudioHelper.PlaySound(1);
        wasOpened = true;
        Refresh();
    }
}
