/*
 * Checks purchases against saved data: what is delivered, what is counted and what a sudden end
 * may not lose or double. Some tests go through the store and press a button of FreeStorePanel
 * with Answer; others call Deliver, which hands a store key straight to IAPHandlerController. The
 * items and the purchase history are separate save files, so the tests for a cut-off purchase
 * treat them separately.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What is paid for arrives, once, wherever the program ends.</summary>
public sealed class PurchaseTests : PlayerTest
{
    private const int WeekendPack = 4;
    private const int WeekendCoins = 2200;

    private static int Coins => Data<ItemData>().GetItemNum(ItemId.Coin);

    [Fact]
    public void Nothing_is_bought_unless_the_player_wants_it()
    {
        var coins = Coins;
        // Collects what the callback reports, in order: false for the cancelled purchase, then
        // true for the completed one.
        List<bool> answers = [];
        GameIAPMgr.S.Buy(WeekendPack, answers.Add);
        Answer("CancelBtn");
        Assert.NotNull(UIMgr.S.FindPanel<IAPTipPanel>());
        Assert.Equal((coins, 0), (Coins, Data<IAPSaveData>().GetBuyCount(WeekendPack)));

        GameIAPMgr.S.Buy(WeekendPack, answers.Add);
        Answer("GetBtn");
        Assert.NotNull(UIMgr.S.FindPanel<RewardPanel>());
        Assert.Equal((coins + WeekendCoins, 4, 1), (Coins, Data<ItemData>().GetItemNum(ItemId.Hammer), Data<IAPSaveData>().GetBuyCount(WeekendPack)));
        Assert.Equal([false, true], answers);
    }

    [Theory]
    [InlineData(false, false)] // Killed when the store had the money and the game had written nothing.
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void A_purchase_that_a_sudden_end_cut_off_arrives_once(bool areItemsSaved, bool isHistorySaved)
    {
        var coins = Coins;
        // Lets the game write its state first, so that the bytes read next are those from before
        // the purchase.
        Host.Step();
        var (itemsBefore, historyBefore) = (File.ReadAllBytes(FileOf<ItemData>()), File.ReadAllBytes(FileOf<IAPSaveData>()));
        // Asks the store directly instead of GameIAPMgr, so the store holds the purchase while the
        // delivery is left to the call below.
        OutsideServices.Store.Buy(GameIAPMgr.S.GetShopItemInfoById(WeekendPack)!).Forget();
        Answer("GetBtn");
        var purchase = Assert.Single(OutsideServices.Store.Unfinished);
        IAPHandlerController.HandlePurchaseSuccess(purchase.StoreKey, notRestore: true, purchase);
        Host.Step();

        // Only the first start puts old files back. The other two show that a purchase already
        // delivered isn't paid again.
        for (var start = 0; start < 3; start++)
        {
            Restart();
            // Must come after Restart and before DeliverUnfinished, so that the delivery meets the
            // old contents.
            if (start == 0 && !areItemsSaved) File.WriteAllBytes(FileOf<ItemData>(), itemsBefore);
            if (start == 0 && !isHistorySaved) File.WriteAllBytes(FileOf<IAPSaveData>(), historyBefore);
            // A new store object has nothing from the memory of the last one, so an unfinished
            // purchase must be found in what was kept outside it.
            OutsideServices.Store = new FreeStore();
            IAPHandlerController.DeliverUnfinished();
            Assert.Equal((coins + WeekendCoins, 1), (Coins, Data<IAPSaveData>().GetBuyCount(WeekendPack)));
        }
        Assert.Empty(OutsideServices.Store.Unfinished);
    }

    [Theory]
    [InlineData(2, "100000002", 0.99f, 1)]
    [InlineData(88, "", 4.99f, -1)] // Not sold.
    public void The_catalogue_knows_its_products(int id, string key, float price, int most)
    {
        var item = GameIAPMgr.S.GetShopItemInfoById(id)!;
        Assert.Equal((key, price, most), (item.storeKey, item.price, item.maxBuyCount));
        Assert.Equal(key.Length > 0 ? item : null, GameIAPMgr.S.GetShopInfoByStoreKey(key));
        Assert.Equal("", GameIAPMgr.S.GetStoreKeyById(999));
    }

    [Theory]
    [InlineData(3, 37)]
    [InlineData(7, 39, 38)] // The later one replaces the earlier.
    [InlineData(0, 48, 49)]
    [InlineData(0, 48, 1)]
    [InlineData(0, 1, 37)] // What is the player's for good gets no end.
    public void The_last_purchase_tells_when_ads_come_back(int days, params int[] bought)
    {
        Array.ForEach(bought, Deliver);
        var end = Data<ShopData>().noAdsEndTime;
        // An unset end is the default date, which would otherwise come out as a huge negative
        // number of days.
        Assert.Equal(days, end == default ? 0 : (end - DateHelper.GetNow()).TotalDays, precision: 1);
    }

    [Theory]
    [InlineData(11, 0)]
    [InlineData(12, 1)]
    [InlineData(16, 1)]
    [InlineData(17, 0)]
    public void A_tour_gift_counts_as_that_of_the_day_without_its_screen(int shopId, int count)
    {
        Deliver(shopId);
        Assert.Equal(count, Data<ShopData>().todayTourGiftBuyCount);
    }

    [Theory]
    [InlineData("2", 1)]
    [InlineData("3", 2)]
    [InlineData("3 4 2", 1)]
    [InlineData("3 4 3 1", 2)] // Two large bags of the large group: it stays.
    public void The_sizes_of_the_bags_bought_choose_the_next_group(string sizes, int next)
    {
        // The group is read anew for each bag, so a bag belongs to the group that the one before
        // it chose. Size 3 becomes the picks 0, 1 and 2.
        foreach (var size in sizes.Split(' ').Select(int.Parse)) DeliverBag(Data<ShoppingCartData>().gourp, [.. Enumerable.Range(0, size)]);
        Assert.Equal(next, Data<ShoppingCartData>().gourp);
    }

    [Theory]
    [InlineData(1, 1800)]
    [InlineData(9, 0)]
    public void A_damaged_order_gives_what_is_valid_in_it(int group, int coins)
    {
        var before = Coins;
        DeliverBag(group, [-1, 0, 6]);
        Assert.Equal(before + coins, Coins);
    }

    private static void Deliver(int shopId) => IAPHandlerController.HandlePurchaseSuccess(GameIAPMgr.S.GetStoreKeyById(shopId), notRestore: false);

    /// <summary>
    /// The order must be saved before the delivery: Deliver passes only a store key, so the group
    /// and picks can come only from the saved data.
    /// </summary>
    private static void DeliverBag(int group, List<int> picks)
    {
        const int AnyBag = 18;
        Data<IAPSaveData>().SetOrder(AnyBag, new() { group = group, picks = picks });
        Deliver(AnyBag);
    }

    /// <summary>
    /// Fails if no FreeStorePanel appears. The run after the tap gives the purchase time to finish
    /// before the caller checks anything.
    /// </summary>
    private void Answer(string button)
    {
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<FreeStorePanel>() != null));
        Host.Run(0.5f);
        Host.Tap(UIMgr.S.FindPanel<FreeStorePanel>()!.Node.FindBelow(button)!);
        Host.Run(1);
    }
}
