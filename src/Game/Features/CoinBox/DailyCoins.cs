/*
 * Hands out the hourly coins and the coins for films within the shop. OnCreate binds the nodes,
 * writes both amounts once and hands Refresh to a timer; Refresh redraws the two halves from the
 * shared DailyRewardData, and both ways of getting coins lead back to it. CoinBox keeps the hour
 * and pays, while the day's films are counted in OnWatched.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The shop's row of the <see cref="CoinBox"/>. Here there are only so many films a day.</summary>
public sealed class DailyCoins : MyBehaviour
{
    [Bound] private readonly MyText dailyRewardFree_Txt = null!, dailyRewardAd_Txt = null!;
    [Bound] private readonly MyText dailyRewardFree_TimeTxt = null!, dailyRewardAd_TimeTxt = null!;
    [Bound] private readonly MyButton dailyRewardFreeBtn = null!, dailyRewardAdBtn = null!;

    private static DailyRewardData Data => CoinBox.Data;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Data.TryFixLastReviewFreeTime();
        dailyRewardFree_Txt.Value = Figures.Write(CoinBox.FreeCoins);
        dailyRewardAd_Txt.Value = Figures.Write(CoinBox.AdCoins);
        dailyRewardFreeBtn.AddListener(OnDailyRewardFreeBtn);
        dailyRewardAdBtn.AddListener(OnDailyRewardAdsBtn);
        TweenHelper.AddTimer(-1, 1, Refresh, Node);
    }

    private void Refresh()
    {
        // Runs before WatchAdMax and AdsLeft are read, so that the row shows the count as it
        // stands after the check.
        Data.CheckWatchAdCount();
        var now = GameClock.S.DailyRewardTime;
        dailyRewardFreeBtn.Node.Active = Data.HasFreeCoins();
        dailyRewardFree_TimeTxt.Value = Data.HasFreeCoins() ? I18NMgr.GetCurStr(LanguageDefine.Shop_Hourly) : CoinBox.TimeLeft;
        dailyRewardAdBtn.Node.Active = !Data.WatchAdMax();
        dailyRewardAd_TimeTxt.Value = Data.WatchAdMax() ? Countdown.ToMidnight(now) : I18NMgr.GetCurStr(LanguageDefine.Shop_Ads_Left, Data.AdsLeft);
    }

    private void OnDailyRewardFreeBtn()
    {
        if (CoinBox.TryTakeFreeCoins()) this.GetSystem<NotificationSystem>().TrySettingOpenPushPanel(0);
        Refresh();
    }

    private void OnDailyRewardAdsBtn()
    {
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Shop_Coinbox_Ad_Click);
        if (GameAdMgr.S.ShowReward(OnWatched)) EventReportMgr.S.ReportEventByConfig(GameReportEvents.Shop_Coinbox_Ad_Watch);
    }

    private void OnWatched(bool isWatched)
    {
        if (!isWatched) return;
        Data.AddWatchAdCount();
        CoinBox.PayForFilm();
        // The answer comes through a callback, by when the row may be gone. Count and coins are
        // booked regardless; only the redraw needs a living node.
        if (Node.IsAlive) Refresh();
    }
}
