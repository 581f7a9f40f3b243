/*
 * Plays the real game through its robot and checks ads where they meet levels, popups, the shop
 * and restarts. Begin starts from a saved game, and WithHouseAds switches on interstitials and
 * banners before that start. The helpers bring the player back after an absence, restart the
 * program or restart a level; the tests then read the counters and the room kept free for the
 * banner.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedAdTests : PlayedTest
{
    /// <summary>
    /// Longer than the built-in caps of 60 and 70 seconds, and than the minute of absence after
    /// which a return counts.
    /// </summary>
    private static readonly TimeSpan PastEveryCap = TimeSpan.FromMinutes(2);

    private static int Interstitials => AdsMgr.S.GetAdShowCount(AdType.Interstitial);

    /// <summary>
    /// The space at the bottom of the level's safe area: 200 with a banner, 0 without. It needs an
    /// open GamePanel.
    /// </summary>
    private float RoomForBanner => Game.Find<GamePanel>()!.Node.Find("+SafeArea")!.OffsetMin.Y;

    [Fact]
    public void With_the_shipped_settings_nobody_is_interrupted_and_nothing_moves()
    {
        Begin(new(Level: 23));
        Game.Robot.WinLevel();
        Game.Robot.GoToLevel();
        Game.Run(25);
        ComeBackLater();
        Assert.Equal((0, 0f, false), (Interstitials, RoomForBanner, GameAdMgr.S.bannerShowing));
        Assert.Empty(Data<ShopData>().endTimeMap.Keys.Intersect([48, 49]));
    }

    [Fact]
    public void A_house_card_is_ready_at_the_first_moment_offline_and_after_hours()
    {
        Begin(new(Level: 15));
        Game.IsOnline = false;
        Game.Restart();
        var paid = 0;
        // The second round shows that a card is ready again after the first was used and the clock
        // has run on.
        for (var card = 1; card <= 2; card++)
        {
            Assert.True(GameAdMgr.S.ShowReward(_ => paid++));
            Game.Tap<HouseCardPanel>("Close");
            Game.Run(1);
            Assert.Equal(card, paid);
            // The clock runs a thousandfold between the cards and goes back to normal before the
            // next tap.
            Game.Host.Engine.Clock.Scale = 1000;
            Game.Run(3.05f);
            Game.Host.Engine.Clock.Scale = 1;
        }
    }

    [Fact]
    public void The_shops_coins_for_an_ad_are_paid_once_for_a_double_tap()
    {
        Begin(new(Level: 15));
        Game.Robot.GoHome();
        UIMgr.S.OpenPanel<ShopPanel>();
        Game.Tap<ShopPanel>("DailyRewardAdBtn");
        // The second tap lands while the first one's card is being opened or shown.
        Game.Host.Tap(Game.Find<ShopPanel>()!.Node.FindBelow("DailyRewardAdBtn")!);
        var coins = Items.GetItemNum(ItemId.Coin);
        Game.Tap<HouseCardPanel>("Close");
        // Longer than a wait for an ad lasts, so a second payment or a free reward spent by the
        // second tap would show in the counts.
        Game.Run(8);
        Assert.Equal((1, 2), (Data<GameData>().watchRewardAd_Gold, Data<GameData>().freeRewardCount));
        Assert.True(Items.GetItemNum(ItemId.Coin) > coins);
    }

    [Fact]
    public void The_multiplier_for_an_ad_is_given_once()
    {
        Begin(new(Level: 30));
        Game.Robot.GoToLevel();
        var button = Game.Find<GamePanel>()!.Node.FindBelow("+Ad_Multiple")!;
        // The button is switched on by hand, so the test does not depend on the game offering it
        // in this level.
        button.Active = true;
        Game.Tap(button);
        Game.Tap<HouseCardPanel>("Close");
        Game.Run(3);
        Game.Tap(button);
        Game.Run(1);
        Assert.Equal((1, false), (Data<GameData>().watchRewardAd_Ohter, Game.IsOpen<HouseCardPanel>()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_players_ads_start_once_he_is_past_level_3(bool isRestored)
    {
        Begin(SavedGame.None);
        Assert.False(GameAdMgr.S.HasRewardAd());
        Assert.False(GameAdMgr.S.ShowReward(null));
        // The refused wish may have opened the waiting panel, which would stand in the way of
        // playing on.
        UIMgr.S.ClosePanel<AdWaitingPanel>();
        // Both ways past level 3 must start the ads: a level that is already higher when the
        // program starts again, and one reached in play.
        if (isRestored)
        {
            Data<LevelsData>().SetCurLevel(40, test: true);
            RestartSoftly();
        }
        else Game.Robot.PlayUntil("the end of level 3", () => Data<LevelsData>().GetCurLevel() == 4);
        Game.WaitUntil("an ad", GameAdMgr.S.HasRewardAd, atMost: 1);
    }

    [Fact]
    public void House_interstitials_keep_their_distance_and_the_game_goes_on_after_each()
    {
        Begin(WithHouseAds(level: 21));
        // At level 21 the return brings no interstitial, but it is counted, which matters for the
        // last check.
        ComeBackLater();
        Assert.Equal(0, Interstitials);
        Game.Robot.PlayUntil<HouseCardPanel>(mostLevels: 3);
        Assert.Equal(23, Data<LevelsData>().GetCurLevel());
        Game.Robot.GoToLevel();
        // Three restarts soon after the card add nothing, as the cap still runs. After the pause
        // below the first of three brings one, and the other two fall under its cap again.
        RestartLevel(times: 3);
        Assert.Equal(1, Interstitials);

        Game.Pass(PastEveryCap);
        RestartLevel(times: 3);
        Assert.Equal(2, Interstitials);

        RestartSoftly();
        ComeBackLater();
        Game.Robot.GoToLevel();
        // The return after the soft restart brings the third interstitial. The other counter is 2
        // because it also holds the return at level 21.
        Assert.Equal((3, 2), (Interstitials, Data<GameData>().watchInter_OpenApp));
    }

    [Fact]
    public void The_banner_covers_no_button_steps_aside_for_a_popup_and_goes_with_the_purchase()
    {
        Begin(WithHouseAds(level: 30));
        Game.Robot.GoToLevel();
        Assert.Equal(200, RoomForBanner);
        var strip = Game.Find<HouseBannerPanel>()!.Node.Find("Strip")!;
        // The buttons must lie more than 130 above the strip's position; a failure names the
        // button's path.
        Assert.All(Game.Find<GamePanel>()!.Node.Find("+SafeArea")!.AllBelow<Button>(), button => Assert.True(button.Node.Position.Y > strip.Position.Y + 130, button.Node.PathName));

        UIMgr.S.OpenPanel<HowToPlayPanel>(GameAdMgr.S.HideBannerWhileOpen);
        Game.Run(1);
        // The two popups overlap. Closing the first must not bring the banner back while the
        // second is open; it returns only when that closes too.
        UIMgr.S.OpenPanel<DailyChallengeHowToPlayPanel>();
        Game.Run(1);
        UIMgr.S.ClosePanel<HowToPlayPanel>();
        Game.Run(25);
        Assert.Equal((false, 0f), (Game.IsOpen<HouseBannerPanel>(), RoomForBanner));
        UIMgr.S.ClosePanel<DailyChallengeHowToPlayPanel>();
        Game.WaitFor<HouseBannerPanel>(atMost: 0.3f);

        UIMgr.S.OpenPanel<ShopPanel>();
        Assert.Equal(200, Game.WaitFor<ShopPanel>().Node.Find("SafeArea")!.OffsetMin.Y);
        // The purchase takes away the banner and its room at once. Later the return is counted
        // without an interstitial, while rewards for ads remain.
        GameIAPMgr.S.Buy(1);
        Game.ConfirmPurchase();
        Assert.Equal((false, 0f), (Game.IsOpen<HouseBannerPanel>(), RoomForBanner));
        Game.Run(25);
        ComeBackLater();
        Assert.Equal((false, 0, 1), (Game.IsOpen<HouseBannerPanel>(), Interstitials, Data<GameData>().watchInter_OpenApp));
        Assert.True(GameAdMgr.S.HasRewardAd());
    }

    [Fact]
    public void Every_level_has_its_banner_before_the_first_tap()
    {
        Begin(new(Level: 12) { BeforeStart = () => AdSettings.S.houseBanners = true });
        Game.Robot.WinLevel();
        Game.Robot.GoToLevel();
        // Nothing runs between arriving in the level and this check, so a banner that came late
        // would fail it. The same holds after the kill below.
        Assert.Equal(200, RoomForBanner);
        Game.KillAndStart();
        Game.Robot.GoToLevel();
        Assert.Equal(200, RoomForBanner);
    }

    /// <summary>
    /// One assignment sets both switches, and BeforeStart applies them before the game starts.
    /// </summary>
    private static SavedGame WithHouseAds(int level) => new(level) { BeforeStart = () => AdSettings.S.houseInterstitials = AdSettings.S.houseBanners = true };

    private void ComeBackLater()
    {
        Game.Minimise();
        Game.Pass(PastEveryCap);
        Game.Restore();
        Game.Run(0.5f);
    }

    private void RestartSoftly()
    {
        ApplicationMgr.S.RestartGame();
        // The logo must be seen to open first: waiting only for its closing could succeed before
        // the restart has begun.
        Game.WaitFor<LogoPanel>();
        Game.WaitUntilClosed<LogoPanel>(atMost: 40);
    }

    private void RestartLevel(int times)
    {
        for (var i = 0; i < times; i++)
        {
            // Coins are added in each round, so no round depends on what the earlier ones left.
            Items.ModifyItem(ItemId.Coin, 1000, sendEvent: true);
            Game.Tap<GamePanel>("SettingBtn");
            Game.Tap<GameSettingPanel>("ReStartBtn");
            Game.Tap<RestartGamePanel>("ReStartBtn");
            Game.Run(1.5f);
            // Back in the level, so the next round finds the settings button.
            Game.Robot.GoToLevel();
        }
    }
}
