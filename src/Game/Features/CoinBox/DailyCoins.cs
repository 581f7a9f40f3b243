using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Free coins every hour, and coins for watching films, so many a day.</summary>
public sealed class DailyCoins : MyBehaviour
{
    private const int FreeReason = 5;
    private const int AdReason = 6;

    [Bound] private readonly MyText dailyRewardFree_Txt = null!, dailyRewardAd_Txt = null!;
    [Bound] private readonly MyText dailyRewardFree_TimeTxt = null!, dailyRewardAd_TimeTxt = null!;
    [Bound] private readonly MyButton dailyRewardFreeBtn = null!, dailyRewardAdBtn = null!;

    private static DailyRewardData Data => SaveDataMgr.S.GetData<DailyRewardData>();

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Data.TryFixLastReviewFreeTime();
        dailyRewardFree_Txt.Value = GetCoins("dailyReward_free").ToString(CultureInfo.InvariantCulture);
        dailyRewardAd_Txt.Value = GetCoins("dailyReward_ads").ToString(CultureInfo.InvariantCulture);
        dailyRewardFreeBtn.AddListener(OnDailyRewardFreeBtn);
        dailyRewardAdBtn.AddListener(OnDailyRewardAdsBtn);
        TweenHelper.AddTimer(-1, 1, Refresh, Node);
    }

    private static int GetCoins(string name) => TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt(name);

    private void Refresh()
    {
        Data.CheckWatchAdCount();
        var now = GameClock.S.DailyRewardTime;
        dailyRewardFreeBtn.Node.Active = Data.HasFreeCoins();
        dailyRewardFree_TimeTxt.Value = Data.HasFreeCoins()
            ? I18NMgr.GetCurStr(LanguageDefine.Shop_Hourly)
            : DateHelper.FormatLeftTimeMinutesSeconds((int)(Data.lastReviewFreeTime.AddHours(1) - now).TotalSeconds);
        dailyRewardAdBtn.Node.Active = !Data.WatchAdMax();
        dailyRewardAd_TimeTxt.Value = Data.WatchAdMax() ? Countdown.ToMidnight(now) : I18NMgr.GetCurStr(LanguageDefine.Shop_Ads_Left, Data.AdsLeft);
    }

    private void OnDailyRewardFreeBtn()
    {
        if (Data.HasFreeCoins())
        {
            Data.SetLastReviewFreeTime(GameClock.S.DailyRewardTime);
            Give(GetCoins("dailyReward_free"), FreeReason);
            this.GetSystem<NotificationSystem>().TrySettingOpenPushPanel(0);
        }
        Refresh();
    }

    private void OnDailyRewardAdsBtn()
    {
        EventReportMgr.S.ReportEventByConfig("Shop_Coinbox_Ad_Click");
        if (GameAdMgr.S.ShowReward(OnWatched)) EventReportMgr.S.ReportEventByConfig("Shop_Coinbox_Ad_Watch");
    }

    private void OnWatched(bool isWatched)
    {
        if (!isWatched) return;
        SaveDataMgr.S.GetGameData().AddWatchRewardAdGold();
        Data.AddWatchAdCount();
        Give(GetCoins("dailyReward_ads"), AdReason);
        if (Node.IsAlive) Refresh();
    }

    private void Give(int coins, int reason)
    {
        this.GetModel<ItemModel>().AddItem(ItemId.Coin, coins, reason);
        GameUIHelper.OpenRewardPanel([(ItemId.Coin, coins)], null);
    }
}
