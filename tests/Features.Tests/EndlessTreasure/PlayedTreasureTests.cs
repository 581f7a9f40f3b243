/*
 * Plays the weekly treasure, a chain of boxes that are free or sold and that also bring starfish
 * for boxes of their own. BeginAt starts a game at a chosen place of the chain and notes the
 * player's items, OpenCove goes to the screen, and TapFirstBox claims the box that is next.
 * Afterwards Chain gives the saved progress and Gains the items won since the start. Both are read
 * afresh at each use, so they also hold after a kill or a restart.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedTreasureTests : PlayedTest
{
    private const int StarterPack = 2;
    private const string Tile = "EndlessBox/Tile";

    /// <summary>
    /// Noon on a Monday, four hours after the treasure has begun.
    /// </summary>
    private static readonly DateTime Monday = new(2025, 8, 4, 12, 0, 0);
    private static readonly int[] Kinds = [ItemId.Coin, ItemId.Wild, ItemId.Hammer, ItemId.Shuffle, ItemId.ShowBest, ItemId.DoubleScore];

    /// <summary>
    /// The baseline of Gains. BeginAt sets it, so a test that starts by Begin alone cannot use
    /// Gains.
    /// </summary>
    private int[] atFirst = [];

    /// <summary>What the player has got since he began, in the order of <see cref="Kinds"/>.</summary>
    private int[] Gains => [.. Kinds.Zip(atFirst, (item, before) => Items.GetItemNum(item) - before)];

    /// <summary>
    /// The pattern matches anything and serves to name the data once, so the default is never
    /// reached.
    /// </summary>
    private static (int Box, int Starfish, int StarfishBox, int Bought) Chain =>
        Data<EndlessBoxSaveData>() is var data ? (data.unlockId, data.starFishCount, data.starFishBoxId, data.iapCount) : default;

    private EndlessBoxPanel Panel => Game.WaitFor<EndlessBoxPanel>();

    [Fact]
    public void A_week_in_the_cove_brings_exactly_what_the_tables_promise()
    {
        BeginAt(box: 1);
        OpenCove();
        for (var box = 1; box <= 23; box++)
        {
            // Each fourth box is sold, beginning with the third. The chain runs to 22 and then
            // returns to 15, so the 23rd claim opens box 15 again. That one is sold too, and the
            // rule holds for the count as well as for the id.
            var isSold = box % 4 == 3;
            TapFirstBox();
            // The purchase is confirmed after saving was abandoned, so the start that follows the
            // kill has to deliver it.
            if (box == 7) SaveDataMgr.S.Abandon();
            if (isSold) Game.ConfirmPurchase();
            if (box is not (5 or 7)) continue;
            Game.KillAndStart();
            OpenCove();
        }
        WaitForFirstBox();
        Assert.Equal([17450, 49, 17, 8, 51, 27], Gains);
        // Claims 3, 7, 11, 15, 19 and 23 were sold, which makes six purchases. After the second
        // box 15 the chain stands at 16.
        Assert.Equal((16, 179, 7, 6), Chain);
        Assert.Equal("179/215", Game.Read<EndlessBoxPanel>("ProgressImg"));
        Game.Run(1);
        Assert.Equal([16, 17, 18, 19, 20, 21], Panel.Node.AllBelow<EndlessBoxContainer>().Select(slot => slot.endlessBox.config.id));

        // By Friday noon the treasure is over, and both the open screen and the tile have to go.
        Game.MoveClockTo(Monday.AddDays(4));
        Game.WaitUntilClosed<EndlessBoxPanel>();
        Game.WaitUntil("the tile to go", () => !Game.Sees<HomePanel>(Tile));

        Game.MoveClockTo(Monday.AddDays(7));
        OpenCove();
        Assert.Equal((1, 0, 1, 0), Chain);
        Assert.Equal(1, Panel.FirstBox.config.id);
    }

    /// <param name="from">Days since the last week's Monday at 08:00 UTC, when the treasure begins.</param>
    [Theory]
    [InlineData("in a level", 6.9, 7.1)]
    [InlineData("in a level", 2, 7.1)]
    [InlineData("in a level, minimised", 6.9, 7.1)]
    [InlineData("in a level, minimised", 2, 21.1)]
    [InlineData("in a level, closed", 6.9, 7.1)]
    [InlineData("at home", 6.9, 7.1)]
    [InlineData("at home, minimised", 6.9, 7.1)]
    [InlineData("at home, minimised", 2, 21.1)]
    [InlineData("at home, closed", 2, 7.1)]
    [InlineData("in the cove, minimised", 2, 7.1)]
    public void A_new_week_brings_a_new_treasure_wherever_the_player_is(string where, double from, double until)
    {
        // The offsets count from eight o'clock. Day 2 lies within the treasure, 6.9 in the pause
        // shortly before the next one, 7.1 just after its start and 21.1 two weeks further on.
        var start = Monday.Date.AddHours(8);
        BeginAt(box: 9, starfish: 21, starfishBox: 3);
        Game.Robot.GoHome();
        Game.MoveClockTo(start.AddDays(from));
        // The order matters: the player takes his place, the game is put away, the time passes,
        // and only then does the game come back.
        if (where.StartsWith("in a level")) Game.Robot.GoToLevel();
        if (where.StartsWith("in the cove")) OpenCove();
        if (where.EndsWith("minimised")) Game.Minimise();
        if (where.EndsWith("closed")) Game.Close();
        Game.MoveClockTo(start.AddDays(until));
        if (where.EndsWith("minimised")) Game.Restore();
        if (where.EndsWith("closed")) Game.Start();
        if (where.StartsWith("in a level")) Game.Robot.WinLevel();
        if (where.StartsWith("in the cove")) Game.WaitUntilClosed<EndlessBoxPanel>();
        OpenCove();
        Assert.Equal((1, 0, 1, 0), Chain);
        Assert.Equal(1, Panel.FirstBox.config.id);
        TapFirstBox();
        Game.Restart();
        Game.Robot.GoHome();
        // The claimed box survives a restart, which shows that the new week is set up once and not
        // again at each start.
        Assert.Equal(2, Chain.Box);
    }

    [Theory]
    [InlineData(1, 1, 1, 2, 4, 1, new[] { 0, 0, 1, 0, 0, 0 })]
    [InlineData(1, 2, 1, 2, 5, 2, new[] { 150, 0, 1, 0, 0, 0 })]
    [InlineData(21, 0, 1, 22, 20, 3, new[] { 2150, 0, 0, 2, 0, 0 })]
    [InlineData(22, 284, 8, 15, 284, 8, new[] { 0, 0, 5, 0, 0, 0 })]
    [InlineData(17, 345, 9, 18, 355, 10, new[] { 0, 6, 0, 5, 0, 0 })]
    [InlineData(2, 15, 1, 3, 15, 3, new[] { 250, 0, 0, 2, 0, 0 })]
    public void A_claim_brings_its_items_and_every_starfish_box_that_is_full_at_once(
        int box, int starfish, int starfishBox, int nextBox, int starfishAfter, int starfishBoxAfter, int[] gains)
    {
        // With 2 starfish, box 1 adds 3 and fills the first starfish box at 5, which pays 150
        // coins; with 1 it stops at 4. With 15, box 2 adds none, but two starfish boxes are due at
        // once: 100 + 150 coins and 2 shuffles. Starfish are not used up by this.
        BeginAt(box, starfish, starfishBox);
        OpenCove();
        TapFirstBox();
        Game.Tap<EndlessBoxPanel>("CloseBtn");
        // The progress is checked as soon as the screen is closed, and the items after three more
        // seconds.
        Assert.Equal((nextBox, starfishAfter, starfishBoxAfter, 0), Chain);
        Game.Run(3);
        Assert.Equal(gains, Gains);
    }

    [Fact]
    public void Locked_boxes_second_taps_and_a_cancelled_purchase_change_nothing()
    {
        BeginAt(box: 2);
        var reports = ScriptedAnalytics.Install();
        OpenCove();
        Game.Tap(Panel.Node.AllBelow<EndlessBox>().Single(box => box.config.id == 4).Node.FindBelow("FreeBtn")!);
        Assert.Equal((2, 0, 1, 0), Chain);

        TapFirstBox();
        // Taps at once, without the wait that TapFirstBox makes. This second tap must not reach
        // box 3 and open the store.
        Game.Host.Tap(Panel.FirstBox.Node.FindBelow("FreeBtn")!);
        Assert.False(UIMgr.S.IsOpenOrLoading<FreeStorePanel>());
        TapFirstBox();
        Game.CancelPurchase();
        Assert.Equal((3, 0, 1, 0), Chain);
        Assert.Equal([100, 0, 0, 0, 0, 0], Gains);

        TapFirstBox();
        Game.ConfirmPurchase();
        Assert.Equal((4, 5, 2, 1), Chain);
        // The cancelled attempt and the confirmed one are both reported, each with no earlier
        // purchase.
        Assert.Equal(2, reports.Heard.Count(line => line.StartsWith("Endless_treasure_purchase") && line.EndsWith("location=1, item_number=3, buy_times=0")));
    }

    [Theory]
    [InlineData("the screen has closed", 0, 4, 450)]
    [InlineData("the week has ended", 4, 3, 300)]
    [InlineData("the next chain is at the same box", 7, 3, 300)]
    [InlineData("the game starts a week later", 7, 1, 300)]
    public void A_late_purchase_is_handed_out_once_and_moves_only_its_own_chain(string when, int daysLater, int nextBox, int coins)
    {
        // Box 3 pays 300 coins. If the chain moves, its 5 starfish also fill the first starfish
        // box and add 150, hence 450 in the first case alone.
        BeginAt(box: 3);
        OpenCove();
        TapFirstBox();
        Game.WaitFor<FreeStorePanel>();
        // The screen closes while the store is still open, so the purchase comes back without it.
        Panel.ClickClose();
        if (when == "the game starts a week later")
        {
            SaveDataMgr.S.Abandon();
            Game.ConfirmPurchase();
            Game.Kill();
            Game.Pass(TimeSpan.FromDays(daysLater));
            Game.Start();
        }
        else
        {
            Game.Pass(TimeSpan.FromDays(daysLater));
            // Puts the new week's chain at the box that was bought in the old one. An equal number
            // must not be enough to move it.
            if (when == "the next chain is at the same box") Data<EndlessBoxSaveData>().SetUnlockId(3);
            Game.ConfirmPurchase();
            Assert.Equal([(ItemId.Coin, 300), (ItemId.Wild, 3)], Game.WaitFor<RewardPanel>().Shown);
        }
        // Another start must not hand out the purchase again.
        Game.KillAndStart();
        Assert.Equal(nextBox, Chain.Box);
        Assert.Equal([coins, 3, 0, 0, 0, 0], Gains);
    }

    [Fact]
    public void A_purchase_that_the_store_tells_twice_opens_one_box()
    {
        BeginAt(box: 3);
        // The same token marks both messages as one purchase, so the second one adds nothing.
        var purchase = new StorePurchase(GameIAPMgr.S.GetStoreKeyById(30), "one", Token: "one");
        for (var time = 0; time < 2; time++) IAPHandlerController.HandlePurchaseSuccess(purchase.StoreKey, notRestore: true, purchase);
        Assert.Equal((4, 5, 2, 1), Chain);
        Assert.Equal([450, 3, 0, 0, 0, 0], Gains);
    }

    [Fact]
    public void A_box_that_is_sold_by_itself_leaves_the_chain_alone()
    {
        Switches.IOSChecking.Turn(true);
        BeginAt(box: 15);
        Game.TapInShop("ReviewTreasure");
        Game.Tap<EndlessBoxReleasePanel>("Card4/BuyBtn");
        Game.ConfirmPurchase();
        Game.Run(2);
        Assert.False(Game.CanTap<EndlessBoxReleasePanel>("Card4/BuyBtn"));
        // The purchase is counted, but neither the box nor the starfish change.
        Assert.Equal((15, 0, 1, 1), Chain);
        Assert.Equal([3500, 12, 0, 0, 0, 0], Gains);
    }

    [Fact]
    public void The_treasure_greets_a_player_who_has_no_better_offer_and_lets_him_play_on()
    {
        // Filled by BeforeStart while Begin runs, so that reports from the very first start are
        // heard too.
        ScriptedAnalytics reports = null!;
        Begin(new(Level: 46) { Date = Monday, LooksAtOffers = true, BeforeStart = () => reports = ScriptedAnalytics.Install() });
        Game.Robot.GoHome();
        GameIAPMgr.S.Buy(StarterPack);
        Game.ConfirmPurchase();
        Game.Robot.GoHome();
        Game.Restart();
        // No tap on the tile here: the screen has to come up by itself.
        Game.Robot.GoOnUntil<EndlessBoxPanel>();
        TapFirstBox();
        Game.Tap<EndlessBoxPanel>("CloseBtn");
        Assert.Equal(2, Chain.Box);
        Assert.EndsWith("pop_type=4, location=0", reports.Heard.Single(line => line.StartsWith("bundle_pop")));
        Game.Robot.GoToLevel();
    }

    private void BeginAt(int box, int starfish = 0, int starfishBox = 1)
    {
        Begin(new(Level: 46)
        {
            Date = Monday,
            Prepare = () =>
            {
                var data = Data<EndlessBoxSaveData>();
                data.SetUnlockId(box);
                data.AddStarFinish(starfish);
                data.SetStarFishBoxId(starfishBox);
            },
        });
        // Taken once the game runs, so that what the player owns at the start is not counted as
        // won.
        atFirst = [.. Kinds.Select(Items.GetItemNum)];
    }

    private void OpenCove()
    {
        Game.Robot.GoHome();
        Game.Tap<HomePanel>(Tile);
        Game.WaitFor<EndlessBoxPanel>();
    }

    /// <summary>
    /// While the row is moving, the first box may still be the claimed one. The screen is ready
    /// when it rests and agrees with the saved progress.
    /// </summary>
    private void WaitForFirstBox() => Game.WaitUntil("the next box", () => !Panel.moving && Panel.FirstBox.config.id == Chain.Box);

    private void TapFirstBox()
    {
        WaitForFirstBox();
        // A sold box has another button than a free one, and a tap on it leads to the store, so
        // the caller must then confirm or cancel.
        Game.Tap(Panel.FirstBox.Node.FindBelow(EndlessTreasureSystem.IsSold(Panel.FirstBox.config) ? "BuyBtn" : "FreeBtn")!);
    }
}
