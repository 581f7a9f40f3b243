/*
 * Home screen entry for the egg series, redrawn every second for its countdown. The red dot shows
 * until the panel is first opened from here, and afterwards while an egg is ready. Refresh forgets
 * a ready egg and looks again; OnSecond uses Redraw, which keeps it.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The pumpkin night with its packs and eggs.</summary>
public sealed class HomePanel_EasterBasket : HomeEntry
{
    [Bound] private readonly Node noLanIcon = null!;

    private bool wasOpened, isEggReady;

    private EasterBasketSystem System => this.GetSystem<EasterBasketSystem>();

    public override void Refresh()
    {
        isEggReady = false;
        Redraw();
    }

    protected override void Listen() => RefreshOn(EventID.EasterBasketUnlock, EventID.EasterBasketEggRecived, EventID.InternetConnectChange);

    protected override void OnSecond()
    {
        Redraw();
        // The entry may vanish when the series ends, and its neighbours then have to be arranged
        // anew.
        if (!IsShown) Home.Arrange();
    }

    protected override void OnBtn()
    {
        // Offline the panel stays shut and wasOpened stays false, so the red dot remains.
        if (!CustomExtensions.GetInternetState())
        {
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des1)).Send();
            return;
        }
        UIMgr.S.OpenPanel<EasterBasketPanel>();
        AudioHelper.PlaySound(1);
        wasOpened = true;
        Refresh();
    }

    private void Redraw()
    {
        Show(System.CanShow());
        if (!IsShown) return;
        // Finding a ready egg is reported, so it is not looked for again every second.
        isEggReady = isEggReady || (wasOpened && System.HasEggCanRecive());
        ShowRedPoint(!wasOpened || isEggReady);
        ShowLabel(Countdown.Of(System.GetLeftSec()));
        Icon.IsGrey = noLanIcon.Active = !CustomExtensions.GetInternetState();
    }
}
