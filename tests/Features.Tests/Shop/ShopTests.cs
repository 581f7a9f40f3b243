/*
 * Tests which offers the shop shows, when they come and go, and how the open panel follows. The
 * first tests ask ShopModel directly after changing saved data, level or clock; the later ones
 * open ShopPanel and look at its nodes. After a change of time or data the host must run on before
 * the panel is checked, since it is redrawn only as the game runs.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ShopTests : PlayerTest
{
    private static ShopModel Shop => PlayerArchitecture.S.GetModel<ShopModel>();

    private static ShopPanel Panel => UIMgr.S.FindPanel<ShopPanel>()!;

    [Fact]
    public void Offers_without_ads_have_one_window_each()
    {
        Assert.Equal((false, false, false), (Shop.NewLimitShopCanShow(), Shop.IsForeverNoAdsCanShow(), Shop.IsCanShowStarter()));
        Data<ShopData>().SetLimitEndTime(ShopModel.NoAdsGroupId, 72);
        Assert.Equal((true, false), (Shop.NewLimitShopCanShow(), Shop.IsCanShowStarter()));

        // Buying the first offer closes its window, although its 72 hours aren't over, and frees
        // the starter offer.
        Data<IAPSaveData>().AddBuyRecord(ShopModel.NoAdsGroupId, 1);
        Data<ShopData>().SetLimitEndTime(ShopModel.FinalNoAdsId, 48);
        Assert.Equal((false, true, true), (Shop.NewLimitShopCanShow(), Shop.IsForeverNoAdsCanShow(), Shop.IsCanShowStarter()));
        // One hour past the 48 set above, so the last offer has run out.
        Time.Now = Time.Now.AddHours(49);
        Assert.False(Shop.IsForeverNoAdsCanShow());
    }

    [Theory]
    [InlineData(10, false, 1)]
    [InlineData(11, true, 1)]
    [InlineData(21, true, 2)]
    [InlineData(35, true, 2)]
    [InlineData(36, true, 3)]
    public void Travellers_get_the_gift_of_their_level(int level, bool isOffered, int gift)
    {
        Data<LevelsData>().SetCurLevel(level);
        // Listening starts after the level is set, so the count covers just the unlock and the
        // coin spent after it: the two together may send one notice.
        var news = Listen(EventID.RefreshTodayTourGift);
        Shop.TryUnlockTodayTour();
        PlayerArchitecture.S.GetModel<ItemModel>().RemoveItem(ItemId.Coin, 1);
        Assert.Equal((isOffered, gift, isOffered ? 1 : 0), (Shop.IsShowTodayTourGift(), Shop.GetTourShowType(), news.Count));
    }

    [Fact]
    public void Entries_that_are_sold_out_make_room()
    {
        Open();
        Assert.Equal(["NoAds", "Starter", "Super", "Mega", "Advanced", "Epic", "WorldTour", "Coins"], ShownEntries());

        // The format 00 pads the id to two digits, so 2 becomes the key 100000002 and 35 becomes
        // 100000035.
        foreach (var once in new[] { 2, 35 }) IAPHandlerController.HandlePurchaseSuccess($"1000000{once:00}", notRestore: false);
        PlayerArchitecture.S.GetModel<ItemModel>().AddItem(ItemId.NoAds, 4);
        // The items were changed behind the open panel's back; this event makes it build its
        // entries again.
        EnumEventSystem.S.Send(EventID.RefreshShopItems);
        Host.Run(1);
        // NoAds, Starter and Advanced are gone, and WorldTour has moved to the top. The order
        // matters as much as the names.
        Assert.Equal(["WorldTour", "Super", "Mega", "Epic", "Coins"], ShownEntries());
    }

    [Fact]
    public void Free_coins_come_every_hour_and_films_thirty_times_a_day()
    {
        var coins = Data<ItemData>().GetItemNum(ItemId.Coin);
        Open();
        TakeFreeCoins();
        Assert.False(Part("DailyRewardFreeBtn").Active);
        // 59 minutes are one too few; the minute added below completes the hour.
        Time.Now = Time.Now.AddMinutes(59);
        Host.Run(2);
        Assert.False(Part("DailyRewardFreeBtn").Active);
        Time.Now = Time.Now.AddMinutes(1);
        Host.Run(2);
        TakeFreeCoins();
        // Two helpings together make 50 coins, so a helping paid twice would show here.
        Assert.Equal(coins + 50, Data<ItemData>().GetItemNum(ItemId.Coin));

        while (!Data<DailyRewardData>().WatchAdMax()) Data<DailyRewardData>().AddWatchAdCount();
        // The day's count was filled up in the data, without playing films; the panel needs this
        // run to notice it.
        Host.Run(2);
        Assert.False(Part("DailyRewardAdBtn").Active);
        Time.Now = Time.Now.AddDays(1);
        Host.Run(2);
        Assert.True(Part("DailyRewardAdBtn").Active);
    }

    [Fact]
    public void What_is_bought_during_a_level_can_be_used_there()
    {
        Data<LevelsData>().SetCurLevel(72);
        // Both lessons are marked as done before the game begins, so that they don't come between
        // the player and the buttons.
        Data<GuideData>().Complete("guide_bookShelf");
        Data<GuideData>().Complete(IslandRushModel.GuideName);
        AppLoader.Begin();
        StartOffers.Decline().Forget();
        var player = new ScreenPlayer(Host);
        player.Begin(72);
        var level = UIMgr.S.FindPanel<GamePanel>()!;
        // The nodes are passed as functions because they may not exist yet when TapUntil is
        // called.
        player.TapUntil("the shop", () => level.Node.FindBelow("+Top_Coin"), () => UIMgr.S.FindPanel<ShopPanel>() != null);
        Host.Run(3);
        player.TapUntil("the store", () => Part("Starter").Find("BuyBtn"), () => UIMgr.S.FindPanel<FreeStorePanel>() != null);
        // The purchase has arrived when there are two hammers, the number that the level's own
        // button must show below.
        player.TapUntil("the pack", () => UIMgr.S.FindPanel<FreeStorePanel>()?.Node.FindBelow("GetBtn"), () => Data<ItemData>().GetItemNum(ItemId.Hammer) == 2);
        player.TapUntil("the level", () => UIMgr.S.FindPanel<ShopPanel>()?.Node.FindBelow("BackBtn"), () => UIMgr.S.FindPanel<ShopPanel>() == null);
        Host.Run(2);
        // The level stayed open beneath the shop, so this shows that its booster buttons take up
        // the new number without being reopened.
        Assert.Contains("2", level.Node.AllBelow<GamePropItemBase>().SelectMany(item => item.Node.AllBelow<MyText>()).Select(text => text.Value));
        Assert.True(level.CanTouch());
        UIMgr.S.ClosePanel<GamePanel>();
    }

    private void Open()
    {
        UIMgr.S.OpenPanel<ShopPanel>();
        Host.Run(3);
    }

    /// <summary>
    /// Needs the shop open with the free button showing. The reward is closed again so that it
    /// doesn't cover the shop.
    /// </summary>
    private void TakeFreeCoins()
    {
        Host.Tap(Part("DailyRewardFreeBtn"));
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<RewardPanel>() != null));
        UIMgr.S.ClosePanel<RewardPanel>();
        Host.Run(0.5f);
    }

    /// <summary>
    /// Works only while ShopPanel is open; Panel is null otherwise.
    /// </summary>
    private static Node Part(string name) => Panel.Node.FindBelow(name)!;

    /// <summary>
    /// Keeps the order of the children, which is what the tests compare; hidden ones and those
    /// without a ShopItemBase are left out.
    /// </summary>
    private static IEnumerable<string> ShownEntries() =>
        Panel.Node.FindBelow("Content")!.Children.Where(child => child.Active && child.Get<ShopItemBase>() != null).Select(child => child.Name);
}
