/*
 * Shows the weekly pass while subscriptions are open and Home counts at most three offers. The red
 * dot stays until the first press; that is remembered in this object alone, so a new one shows it
 * again.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The weekly pass, offered only where few other offers are.</summary>
public sealed class HomePanel_Subscribe : HomeEntry
{
    private const int MostOthers = 3;

    private bool wasOpened;

    public override void Refresh()
    {
        Show(this.GetSystem<SubscribeSystem>().SubscribeOpen() && Home.CountOffers() <= MostOthers);
        ShowRedPoint(!wasOpened);
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Subscribe_Des3));
    }

    protected override void OnBtn()
    {
        FeaturePanels.Open("WeekSubscribePanel");
        wasOpened = true;
        Refresh();
    }
}
