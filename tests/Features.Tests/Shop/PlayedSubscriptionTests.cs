/*
 * Follows the weekly subscription from its entry points to its daily gifts, its extra spin and its
 * picture frame. As shipped the entries are hidden; BeginOnSale turns the switch on and gives
 * product 88 a store key before the game starts, and Subscribe then pays in the open
 * WeekSubscribePanel. The key section is static state, so it is remembered when the test object is
 * built and put back in Dispose.
 */
using Newtonsoft.Json.Linq;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedSubscriptionTests : PlayedTest
{
    private readonly JObject shippedKeys = IssuedValues.Section;

    private static SubscribeSystem Subscription => PlayerArchitecture.S.GetSystem<SubscribeSystem>();

    /// <summary>
    /// The section outlives the test object. Without this step the key "weekly" would stay in force
    /// for tests that run later in the same process.
    /// </summary>
    public override void Dispose()
    {
        IssuedValues.Section = shippedKeys;
        base.Dispose();
    }

    [Fact]
    public void As_shipped_nothing_leads_to_the_subscription()
    {
        Begin(new(Level: 15) { Prepare = () => Data<SpinData>().SetFreeSpinTime() });
        Game.Robot.GoHome();
        Assert.False(Game.Sees<HomePanel>("SubscribeBtn/Tile"));
        Game.Tap<HomePanel>("Spin/Tile");
        // Reading a text that must be there shows that the panel is open, so the missing
        // SubscribeBtn below isn't just a panel that has yet to appear.
        Game.Read<SpinPanel>("SpinBtn");
        Assert.False(Game.Sees<SpinPanel>("SubscribeBtn"));
        UIMgr.S.OpenPanel<ShopPanel>();
        Game.Read<ShopPanel>("DailyRewardFreeBtn");
        Assert.False(Game.Sees<ShopPanel>("SubscribeBtn"));
    }

    [Fact]
    public void A_subscriber_gets_one_gift_a_day_one_more_turn_and_each_gift_once_a_week()
    {
        BeginOnSale();
        var coins = Items.GetCoinNum();
        Game.Tap<HomePanel>("Spin/Tile");
        Game.Tap<SpinPanel>("SubscribeBtn");
        Subscribe();
        // The first day's gift of 400 coins comes with the purchase itself, so asking for today's
        // reward again must yield nothing.
        Assert.Equal(coins + 400, Items.GetCoinNum());
        Assert.False(Subscription.TryGetTodayReward());

        Assert.Equal("VIP spin", Game.Read<SpinPanel>("SpinBtn"));
        Game.Tap<SpinPanel>("SpinBtn");
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
        Assert.Equal("Spin again", Game.Read<SpinPanel>("SpinBtn"));

        Game.KillAndStart();
        // Day 1 was the purchase. Day 2 must leave 2 different ids and day 7 must leave 7; on day
        // 8 the list starts anew with 1. Distinct exposes a repeat: a gift given twice by day 5
        // would leave 4.
        for (var day = 2; day <= 8; day++)
        {
            Game.Pass(TimeSpan.FromDays(1));
            Game.Robot.GoHome();
            Game.Tap<HomePanel>("Vip/Tile");
            Game.Tap<RewardPanel>("ClaimBtn");
            Assert.Equal(day == 8 ? 1 : day, Data<SubscribeData>().claimedRewardId.Distinct().Count());
        }
    }

    [Fact]
    public void The_crowned_frame_is_for_subscribers()
    {
        BeginOnSale();
        UIMgr.S.OpenPanel<EditProfilePanel>();
        Game.Tap<EditProfilePanel>("FrameBtn");
        TapLastFrame();
        // After btnCancel the WeekSubscribePanel has to be open, because Subscribe taps PayBtn
        // without opening it.
        Game.Tap<PublicConfirmDialog3Panel>("btnCancel");
        Assert.NotEqual(HeadSystem.SubscriberFrame, Data<GameData>().headFrameId);
        Subscribe();
        Game.WaitUntil("the dot", () => Game.Sees<EditProfilePanel>("FrameBtn/RedPoint"));
        TapLastFrame();
        Game.Step();
        Assert.Equal(HeadSystem.SubscriberFrame, Data<GameData>().headFrameId);
        Assert.False(Game.Sees<EditProfilePanel>("FrameBtn/RedPoint"));

        // Expects EditProfilePanel to be open, and relies on the subscribers' frame being the last
        // in the list.
        void TapLastFrame()
        {
            Game.Run(0.5f);
            Game.Tap(Game.Find<EditProfilePanel>()!.Node.AllBelow<HeadFrameItem>().Last().Node.FindBelow("Head")!);
        }
    }

    /// <summary>
    /// Switch and key have to be set before Begin, so that the game starts with them.
    /// </summary>
    private void BeginOnSale()
    {
        Switches.SubscribeOpen.Turn(true);
        IssuedValues.Section = JObject.Parse("""{ "ProductDataConfig": { "88": { "storeKey_an": "weekly" } } }""");
        Begin(new(Level: 15) { Prepare = () => Data<SpinData>().SetFreeSpinTime() });
        Game.Robot.GoHome();
    }

    /// <summary>
    /// Starts with WeekSubscribePanel open and leaves it closed, so the caller goes on with the
    /// panel beneath.
    /// </summary>
    private void Subscribe()
    {
        Game.Tap<WeekSubscribePanel>("PayBtn");
        Game.ConfirmPurchase();
        Game.Tap<RewardPanel>("ClaimBtn");
        Assert.Equal("Subscribed", Game.Read<WeekSubscribePanel>("SubscribedDes"));
        Game.Tap<WeekSubscribePanel>("Close");
        Game.WaitUntilClosed<WeekSubscribePanel>();
    }
}
