/*
 * Offers the subscription in the shop and shows one of two descriptions, depending on whether the
 * player has it. OnCreate decides once whether the block appears; if it does, it hooks up the
 * button and refreshes now and at each RefreshShopItems.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The subscription at the top of the shop. While it is not on sale it takes no room.</summary>
public sealed class SubscribeBlock : MyBehaviour
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    [Bound] private readonly MyButton subscribeBtn = null!;
    [Bound] private readonly Node subscribeDesImg = null!, subscribeDes = null!;

    private SubscribeSystem Subscription => this.GetSystem<SubscribeSystem>();

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Node.Active = Switches.SubscribeOpen;
        // With the switch off, nothing is hooked up and no event reaches the block.
        if (!Node.Active) return;
        subscribeBtn.AddListener(OnSubscribeBtn);
        events.Register(EventID.RefreshShopItems, (_, _) => Refresh());
        Refresh();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The event system is shared, so without this it would go on calling Refresh on a
        // destroyed block.
        events.UnRegisterAll();
    }

    private void Refresh()
    {
        subscribeDes.Active = Subscription.isSubscribe;
        subscribeDesImg.Active = !Subscription.isSubscribe;
    }

    private void OnSubscribeBtn()
    {
        WeekSubscribePanel.Open(WeekSubscribePanel.FromShop);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.vantle_vip_click, new() { ["vip_state"] = Subscription.isSubscribe ? "1" : "0" });
    }
}
