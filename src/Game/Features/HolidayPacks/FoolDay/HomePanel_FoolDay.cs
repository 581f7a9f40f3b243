/*
 * Home screen entry for these packs, redrawn every second and on the series' events. A tap opens
 * the panel and clears the red dot; wasOpened is not saved here, so a new entry object shows the
 * dot again.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The fool-day packs. The red dot stays until the first look.</summary>
public sealed class HomePanel_FoolDay : HomeEntry
{
    private bool wasOpened;

    private FoolDaySystem System => this.GetSystem<FoolDaySystem>();

    public override void Refresh()
    {
        Show(System.CanShow());
        ShowRedPoint(!wasOpened);
        ShowLabel(Countdown.Of(System.GetLeftSec()));
    }

    protected override void Listen() => RefreshOn(EventID.FoolDayModelPackUnlock, EventID.FoolDayMoelFreePackRecived);

    protected override void OnSecond()
    {
        Refresh();
        if (!IsShown) Home.Arrange();
    }

    protected override void OnBtn()
    {
        UIMgr.S.OpenPanel<FoolDayPackPanel>();
        AudioHelper.PlaySound(1);
        wasOpened = true;
        Refresh();
    }
}
