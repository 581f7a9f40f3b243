/*
 * Buys a pack from a store whose question the test answers by tapping, and compares coins and
 * purchase count with the values before. Items and purchase history lie in separate save files, so
 * a sudden end can leave one newer than the other. The recovery test builds each such mixture from
 * copies of the files and lets the unfinished purchase be delivered again.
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

    /// <summary>
    /// Read afresh at each use, unlike the local copies that the tests take before buying.
    /// </summary>
    private static int Coins => Data<ItemData>().GetItemNum(ItemId.Coin);

    [Fact]
    public void Nothing_is_bought_unless_the_player_wants_it()
    {
        var coins = Coins;
        List<bool> answers = [];
        GameIAPMgr.S.Buy(WeekendPack, answers.Add);
        Answer("CancelBtn");
        Assert.NotNull(UIMgr.S.FindPanel<IAPTipPanel>());
        Assert.Equal((coins, 0), (Coins, Data<IAPSaveData>().GetBuyCount(WeekendPack)));

        GameIAPMgr.S.Buy(WeekendPack, answers.Add);
        Answer("GetBtn");
        Assert.NotNull(UIMgr.S.FindPanel<RewardPanel>());
        Assert.Equal((coins + WeekendCoins, 4, 1), (Coins, Data<ItemData>().GetItemNum(ItemId.Hammer), Data<IAPSaveData>().GetBuyCount(WeekendPack)));
        // The callback hears of both outcomes, in order: false for the cancelled purchase, true
        // for the completed one.
        Assert.Equal([false, true], answers);
    }

    /// <summary>
    /// With (true, false) the coins are already there but the history counts 0, so delivery may add
    /// only the count. With (false, true) the history counts 1 but the coins are missing, so
    /// delivery must still bring them.
    /// </summary>
    [Theory]
    [InlineData(false, false)] // Killed when the store had the money and the game had written nothing.
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void A_purchase_that_a_sudden_end_cut_off_arrives_once(bool areItemsSaved, bool isHistorySaved)
    {
        var coins = Coins;
        // This step writes the records, so that both files exist and hold the state before the
        // purchase.
        Host.Step();
        var (itemsBefore, historyBefore) = (File.ReadAllBytes(FileOf<ItemData>()), File.ReadAllBytes(FileOf<IAPSaveData>()));
        // The purchase is not awaited, because it cannot end before Answer taps the button below.
        OutsideServices.Store.Buy(GameIAPMgr.S.GetShopItemInfoById(WeekendPack)!).Forget();
        Answer("GetBtn");
        var purchase = Assert.Single(OutsideServices.Store.Unfinished);
        // Handing the purchase over by hand leaves it unfinished in the store, as the last start
        // needs something to deliver.
        IAPHandlerController.HandlePurchaseSuccess(purchase.StoreKey, notRestore: true, purchase);
        Host.Step();

        // The first start repairs the records. The other two show that asking for delivery again
        // adds nothing.
        for (var start = 0; start < 3; start++)
        {
            Restart();
            // The old files go back before delivery is asked for, and only at the first start, so
            // later starts keep what was repaired.
            if (start == 0 && !areItemsSaved) File.WriteAllBytes(FileOf<ItemData>(), itemsBefore);
            if (start == 0 && !isHistorySaved) File.WriteAllBytes(FileOf<IAPSaveData>(), historyBefore);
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

    private void Answer(string button)
    {
        // The store's panel may take some frames to appear. The pauses let it settle before the
        // tap and let the result arrive after it.
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<FreeStorePanel>() != null));
        Host.Run(0.5f);
        Host.Tap(UIMgr.S.FindPanel<FreeStorePanel>()!.Node.FindBelow(button)!);
        Host.Run(1);
    }
}
