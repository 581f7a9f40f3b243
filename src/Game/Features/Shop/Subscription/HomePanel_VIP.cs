using ZendaFramework;

namespace MainGame;

/// <summary>What subscribers get every day.</summary>
public sealed class HomePanel_VIP : HomeEntry
{
    private const float PollSeconds = 3;

    private SubscribeSystem System => this.GetSystem<SubscribeSystem>();

    public override void Refresh()
    {
        Show(System.SubscribeOpen() && System.CanClaimTodayReward());
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Subscribe_Des3));
        ShowRedPoint(true);
        Icon.IsGrey = !CustomExtensions.GetInternetState();
    }

    protected override void Listen()
    {
        RefreshOn(EventID.InternetConnectChange, EventID.SubscribeRefresh);
        // A timer, because a hidden tile has no frames, and it has to come back with the new day.
        if (System.SubscribeOpen()) TweenHelper.AddTimer(-1, PollSeconds, Refresh, Home.Node, isImmeExecute: false);
    }

    protected override void OnBtn()
    {
        if (!CustomExtensions.GetInternetState()) new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des1)).Send();
        if (System.CanClaimTodayReward()) System.TryGetTodayReward(Refresh);
    }
}
