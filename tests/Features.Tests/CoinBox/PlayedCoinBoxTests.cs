/*
 * Plays through the coin box, the DailyRewardPanel that gives free coins once an hour and more for
 * a film. The tests reach it from a level without coins, after closing a shop or an offer,
 * directly, and from a tile on the home screen. They steer the game's clock to check the wait, and
 * TakeReward claims each gift and checks the balance that results.
 */
using System.Numerics;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedCoinBoxTests : PlayedTest
{
    private const string Free = "ConnectItemFree/Btn";

    [Fact]
    public void A_player_without_coins_who_buys_none_gets_some_every_hour_and_for_every_film()
    {
        Begin(new(Level: 25) { Prepare = () => Items.ModifyItem(ItemId.Coin, 0, sendEvent: false) });
        Game.Robot.GoToLevel();
        Game.Run(3);
        Game.Tap(Game.Find<GamePanel>()!.Node.AllBelow<GamePropItemBase>().Single(booster => booster.itemId == ItemId.Hammer).Node);
        Game.Robot.GoOnUntil<DailyRewardPanel>();

        Game.Tap<DailyRewardPanel>(Free);
        // The hour is measured from this tap, not from the claiming of the reward that follows.
        var taken = Game.Now;
        TakeReward(total: 25);

        while (!CoinBox.Data.WatchAdMax()) CoinBox.Data.AddWatchAdCount();
        // The count of films is at its maximum by now, so the house card comes up; closing it
        // still earns 100 coins, which makes 25 + 100 = 125.
        Game.Tap<DailyRewardPanel>("ConnectItemAds/Btn");
        Game.Tap<HouseCardPanel>("Close");
        TakeReward(total: 125);

        Game.MoveClockTo(taken.AddMinutes(59.5));
        Assert.False(Game.Sees<DailyRewardPanel>(Free));
        // Thirty seconds were left after the leap of 59.5 minutes, less the few that have passed
        // since, so the text shows twenty-odd seconds.
        Assert.StartsWith("0m 2", Game.Read<DailyRewardPanel>("ConnectItemFree/Time"));
        Game.Run(20);
        Game.Tap<DailyRewardPanel>(Free);
        // The leap and the run make 3570 + 20 = 3590 seconds, so the tap itself has to wait for
        // the button until the full 3600 are over.
        Assert.InRange((Game.Now - taken).TotalSeconds, 3598, 3605);
        TakeReward(total: 150);
    }

    [Theory]
    [InlineData(ShopSystem.NoOffer, "BackBtn", true)]
    [InlineData(1, "Close", true)]
    [InlineData(2, "Close", true)]
    [InlineData(3, "Close", true)]
    [InlineData(3, "Dim", true)]
    [InlineData(4, "CloseBtn", false)]
    [InlineData(6, "Close", false)]
    public void The_coin_box_follows_the_shop_and_the_coin_offers_that_came_for_lack_of_coins(int popId, string wayOut, bool follows)
    {
        Switches.LimitShopOpen.Turn(true);
        Begin(new(Level: 46) { Prepare = () => Data<ShopData>().SetLimitEndTime(ShopModel.NoAdsGroupId, 48) });
        Game.Robot.GoHome();
        PlayerArchitecture.S.GetSystem<ShopSystem>().ShowShopPopPanel(popId, openPos: 10);
        Game.Run(1);
        var offer = UIMgr.S.activePanelInfoList.Select(info => info.abstractPanel).Last(panel => panel is OfferPanel or ShopPanel or EndlessBoxPanel)!;
        // "Dim" is no node to look up but a tap at a fixed point of the screen. The other ways out
        // are buttons found below the offer.
        if (wayOut == "Dim") Game.Host.Tap(new Vector2(0, -940));
        else Game.Tap(Sight.Find(offer.Node, wayOut).First());
        Game.Run(1);
        // The offer must be closed in each case; only whether the coin box can then be used
        // depends on the offer.
        Assert.Equal((false, follows), (offer.hasOpen, Game.CanTap<DailyRewardPanel>(Free)));
    }

    [Fact]
    public void A_clock_that_was_ahead_does_not_make_the_wait_longer_than_an_hour()
    {
        // Counted from 2030 the wait would last for years, yet a single hour has to be enough.
        Begin(new(Level: 15) { Prepare = () => CoinBox.Data.SetLastReviewFreeTime(new DateTime(2030, 1, 1)) });
        DailyRewardPanel.Open();
        Game.WaitFor<DailyRewardPanel>();
        Game.Pass(TimeSpan.FromHours(1));
        Assert.True(Game.Sees<DailyRewardPanel>(Free));
    }

    [Fact]
    public void A_tile_for_the_coin_box_has_its_red_dot_while_coins_wait()
    {
        Begin(new(Level: 15));
        Game.Robot.GoHome();
        var home = Game.Find<HomePanel>()!;
        var wheel = home.Spin_HomePanel_Spin;
        // The tile of the wheel is taken over: its old component lets go, and the coin box's is
        // set up on the same node. That is why the paths below still begin with "Spin".
        wheel.Release();
        wheel.Node.GetOrAdd<HomePanel_DailyReward>().Init(home);
        wheel.Remove();
        Assert.True(Game.Sees<HomePanel>("Spin/RedPoint"));

        Game.Tap<HomePanel>("Spin/Tile");
        Game.Tap<DailyRewardPanel>(Free);
        Game.Robot.GoHome();
        Game.Run(3);
        Assert.False(Game.Sees<HomePanel>("Spin/RedPoint"));
    }

    private void TakeReward(int total)
    {
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
        // The total is the whole balance and not the gain, and it is read only after the panel has
        // closed.
        Assert.Equal(total, Items.GetCoinNum());
    }
}
