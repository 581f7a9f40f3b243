using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>An item that can be won or bought, with how many. Coins lie in a heap that grows with their number.</summary>
public sealed class Prize : Component
{
    private const int SomeCoins = 500;
    private const int ManyCoins = 1500;

    public Image? Icon { get; set; }

    public MyText? Amount { get; set; }

    public static string SpriteOf(int itemId, int count) => itemId switch
    {
        ItemId.Coin => count >= ManyCoins ? "coins-5" : count >= SomeCoins ? "coins-3" : "coins-2",
        ItemId.DoubleReward => "itemicon_toptaskx2",
        _ => ItemIcons.SpriteOf(itemId),
    };

    /// <summary>Doubled rewards last for minutes; the number of "no ads" is a kind, not an amount.</summary>
    public static string AmountOf(int itemId, int count) => itemId switch
    {
        ItemId.DoubleReward => $"{count}min",
        ItemId.NoAds => "",
        _ => Figures.Write(count),
    };

    /// <summary>Each item once, with all of it.</summary>
    public static List<(int Item, int Count)> Sum(IEnumerable<(int Item, int Count)> rewards) =>
        [.. rewards.GroupBy(reward => reward.Item, (item, same) => (item, same.Sum(reward => reward.Count)))];

    public void Show(int itemId, int count)
    {
        Amount?.Value = AmountOf(itemId, count);
        if (Icon == null) return;
        Icon.SpriteName = SpriteOf(itemId, count);
        // The heaps are wide and flat, and would look lost in the room of a square picture.
        Icon.Node.Scale = new(itemId != ItemId.Coin ? 1 : count >= ManyCoins ? 1.3f : 1.5f);
    }
}
