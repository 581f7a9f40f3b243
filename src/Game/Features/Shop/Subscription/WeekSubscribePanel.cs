/*
 * Lays out the offer or the subscriber's view on opening, then waits for SubscribeRefresh to
 * redraw it. The buy and restore buttons only call on the store and leave the screen as it is.
 * When the store's subscription state changes, SubscribeSystem sends that event, and the handler
 * here redraws, sends two refresh events of its own and tries to hand out today's gift.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Offers the weekly subscription, or shows a subscriber what he has.</summary>
[UIInfoConfig(nameof(WeekSubscribePanel))]
public sealed class WeekSubscribePanel : AbstractPanel
{
    public const int FromShop = 1, FromWheel = 2, FromFrames = 3;

    [Bound] private readonly MyButton close = null!, payBtn = null!, restoreBtn = null!;
    [Bound] private readonly MyButton termsOfServiceBtn = null!, privacyPolicyBtn = null!, subscriptionTermsBtn = null!;
    [Bound("Sheet/Name/Label")] private readonly MyText myTMP_name = null!;
    [Bound("Sheet/PayBtn/Price/Label")] private readonly MyText price = null!;
    [Bound] private readonly MyText payDes = null!;
    [Bound] private readonly PlayerHeadItem playerHeadItem = null!;
    [Bound] private readonly Node subscribedDes = null!, gift = null!;

    private SubscribeSystem Subscription => this.GetSystem<SubscribeSystem>();

    /// <param name="location">Where it was opened from, for reports.</param>
    public static void Open(int location) => UIMgr.S.OpenPanel<WeekSubscribePanel>(location);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Zip pairs tiles and gifts in order and stops at the shorter list, so at most GetReward's
        // four entries are shown. Day 1 is only a sample: the gift handed out later is drawn from
        // the days still left in the round.
        foreach (var (prize, (item, count)) in gift.AllBelow<Prize>().Zip(Subscription.GetReward(day: 1))) prize.Show(item, count);
        price.Value = GameIAPMgr.S.GetShopItemInfoById(Subscription.GetWeekStoreID())?.StorePrice ?? "";
        RefreshAll();
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.vantle_vip_pop, new()
        {
            ["location"] = ListHelper.TryGet(args, 0, 0),
            ["pop_state"] = Subscription.isSubscribe ? 2 : 1,
        });
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(payBtn, OnBuyBtn);
        OnClick(close, () => CloseSelfPanel("Close", 0));
        OnClick(restoreBtn, GameIAPMgr.S.RestorePurchases);
        OnClick(termsOfServiceBtn, URLHelper.OpenTermsOfService);
        OnClick(privacyPolicyBtn, URLHelper.OpenPrivacyPolicy);
        OnClick(subscriptionTermsBtn, URLHelper.OpenSubscriptionTerms);
        RegisterEvent(EventID.SubscribeRefresh, (_, _) => OnSubscribeRefresh());
    }

    private void RefreshAll()
    {
        var player = SaveDataMgr.S.GetGameData();
        playerHeadItem.SetHeadById(player.GetHeadId());
        playerHeadItem.SetFrameById(HeadSystem.SubscriberFrame);
        myTMP_name.Value = player.userName ?? "";
        // Hides the parent node too, which would otherwise stay on screen around an empty name.
        myTMP_name.Node.Parent!.Active = myTMP_name.Value.Length > 0;
        subscribedDes.Active = Subscription.isSubscribe;
        payBtn.Node.Active = payDes.Node.Active = !Subscription.isSubscribe;
    }

    private void OnBuyBtn()
    {
        GameIAPMgr.S.Buy(Subscription.GetWeekStoreID());
        // Sent without looking at a result of Buy, so it counts attempts and not completed
        // purchases.
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.vantle_vip_subscribe, new() { ["subscribe_state"] = 1 });
    }

    private void OnSubscribeRefresh()
    {
        RefreshAll();
        SendEvent(EventID.RefreshShopItems);
        SendEvent(EventID.RefreshProfile);
        // Reached after a lapse as well as a purchase. TryGetTodayReward itself checks for a
        // connection, a subscription and no gift claimed today, and does nothing otherwise.
        Subscription.TryGetTodayReward();
    }
}
