/*
 * Checks coin balances, timed items and avatars through the item model and the inventory system of
 * a new player, who has 500 coins. Changes go in through AddItem and RemoveItem, and the tests
 * read back the balance and the events caught by Listen. Wait moves the test clock forward, so a
 * timed item runs out without real waiting.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ItemTests : PlayerTest
{
    private static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    /// <summary>
    /// The product is cut to whole coins: 3 times 1.5 is 4.5, which adds 4 and gives 504. A
    /// negative number changes nothing and sends no event.
    /// </summary>
    [Theory]
    [InlineData(10, 1.5f, 515)]
    [InlineData(3, 1.5f, 504)]
    [InlineData(-1, 1, 500)]
    public void Coins_are_added_in_whole_numbers_and_never_taken_by_an_addition(int num, float multiple, int balance)
    {
        var changes = Listen(EventID.ItemNumChange);
        Items.AddItem(ItemId.Coin, num, 13, multiple);
        Assert.Equal(balance, Items.GetCoinNum());
        Assert.Equal(balance == 500 ? 0 : 1, changes.Count);
    }

    [Fact]
    public void Spending_more_than_there_is_leaves_nothing()
    {
        var (changes, spent) = (Listen(EventID.ItemNumChange), Listen(EventID.UseCoin));
        Items.RemoveItem(ItemId.Coin, 550, 2);
        Assert.Equal(0, Items.GetCoinNum());
        // The use of the day counts the 550 asked for, not the 500 that were there.
        Assert.Equal(550, Items.GetUsedItemNumByToday(ItemId.Coin));
        Assert.Equal(["1001 500 0 1"], changes);
        Assert.Single(spent);
    }

    [Fact]
    public void Minutes_of_a_timed_item_run_from_when_they_were_added()
    {
        Assert.False(Items.CheckTaskDoubleInDuration());
        Wait(60);
        Items.AddItem(ItemId.DoubleReward, 15);
        Assert.Equal(900, Items.GetTaskDounlleRemainTime());
        Wait(5);
        Items.AddItem(ItemId.DoubleReward, 15);
        // Of the first 900 seconds 300 have passed, and 900 come on top: 600 + 900 = 1500.
        Assert.Equal(1500, Items.GetTaskDounlleRemainTime());

        // Nobody asks for the time that is left before the next ones come.
        Wait(60);
        // The 1500 seconds ran out during the 60 minutes, so the new ones count in full from now.
        Items.AddItem(ItemId.DoubleReward, 15);
        Assert.Equal(900, Items.GetTaskDounlleRemainTime());
        Wait(15);
        Assert.False(Items.CheckTaskDoubleInDuration());
        Assert.Equal(0, Items.GetItemNum(ItemId.DoubleReward));
    }

    [Fact]
    public void An_avatar_is_owned_once()
    {
        var inventory = PlayerArchitecture.S.GetSystem<InventorySystem>();
        Assert.Empty(inventory.GetHeadIds());
        // The second 7 is passed over, and the order of adding stays. Two avatars are owned, yet
        // IsEnough says no for 1, so it does not compare with their count.
        foreach (var head in new[] { 7, 7, 3 }) inventory.AddItem(ItemId.Heads, head);
        Assert.Equal([7, 3], inventory.GetHeadIds());
        Assert.False(inventory.IsEnough(ItemId.Heads, 1));
    }

    private void Wait(int minutes) => Time.Now = Time.Now.AddMinutes(minutes);
}
