/*
 * Shows the daily reward while subscriptions are open and today's is unclaimed, with a grey icon
 * when there is no internet. A press claims it straight from the entry, without a panel, and
 * passes Refresh as the callback.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>What subscribers get every day.</summary>
public sealed class HomePanel_VIP : HomeEntry
{
    private SubscribeSystem System => this.GetSystem<SubscribeSystem>();

    public override void Refresh()
    {
        Show(System.SubscribeOpen() && System.CanClaimTodayReward());
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Subscribe_Des3));
        // The entry is visible only while a reward waits, so the dot needs no condition.
        ShowRedPoint(true);
        Icon.IsGrey = !CustomExtensions.GetInternetState();
    }

    protected override void Listen() => RefreshOn(EventID.InternetConnectChange, EventID.SubscribeRefresh);

    protected override void OnBtn()
    {
        if (!CustomExtensions.GetInternetState()) EnumEventSystem.S.Send(EventID.DialogTxt, I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des1));
        if (System.CanClaimTodayReward()) System.TryGetTodayReward(Refresh);
    }
}
