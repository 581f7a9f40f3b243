using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What the player has been given: coins fly to their counter, other things rise in a row.</remarks>
public sealed partial class EffectPanel
{
    private const float ItemSpacing = 130;
    private const float RowOffset = 30;

    private const float BelowOthers = -110;

    /// <summary>It follows the player's coins even while it is not seen, so that it has a number to count up from.</summary>
    [Bound] private readonly Top_Coin top_Coin = null!;

    private Vector2 corner;
    private int coinFlyTaskCount;

    /// <summary>Coins may still be on their way when a screen with a counter of its own comes back, such as the home screen after a won race.</summary>
    protected override void OnFrame()
    {
        if (coinFlyTaskCount > 0 && FindCounter() != null) top_Coin.Get<Group>()!.Alpha = 0;
    }

    private static Top_Coin? FindCounter()
    {
        var screen = UIMgr.S.FindPanel<ShopPanel>() ?? (AbstractPanel?)UIMgr.S.FindPanel<GamePanel>();
        if (screen == null && UIMgr.S.IsBackHomePanel()) screen = Home;
        return screen?.Node.AllBelow<Top_Coin>().FirstOrDefault();
    }

    private static async Task FlyRhombusItemAsync(Node item)
    {
        var group = item.Get<Group>()!;
        group.Alpha = 1;
        item.MoveLocalYTo(item.LocalPosition.Y + 60, 1.3f);
        await Wait.Seconds(0.5f, item);
        await group.FadeTo(0, 0.5f).Done;
        GiveBack(item);
    }

    private Task OnItemFly(int item, int count, Vector2 from) => OnRewardFly([(item, count)], from);

    private Task OnRewardFly(List<(int Id, int Count)> items, Vector2 from) => Task.WhenAll(
    [
        .. items.Where(item => item.Id == ItemId.Coin).Select(item => CoinFly(item.Count, from)),
        OnRhombusFly(items.FindAll(item => item.Id != ItemId.Coin)),
    ]);

    /// <summary>Where the player sees no counter, this panel shows its own while coins fly.</summary>
    private async Task CoinFly(int count, Vector2 from)
    {
        var counter = FindCounter();
        if (counter == null) CountOwnFlights(1);
        var coins = Take(EffectPool.Coins, from == Vector2.Zero ? null : from)!;
        await coins.Get<CoinEffect>()!.Fly((counter ?? top_Coin).Coin.Position, count);
        if (counter == null) CountOwnFlights(-1);
    }

    private void CountOwnFlights(int change)
    {
        if (coinFlyTaskCount == 0) PlaceCounter();
        coinFlyTaskCount += change;
        if (change > 0 || coinFlyTaskCount == 0) top_Coin.Get<Group>()!.Alpha = change > 0 ? 1 : 0;
    }

    /// <summary>In the upper right corner, or below what is there: a round button, or the home screen's own bar where no other screen covers it.</summary>
    private void PlaceCounter()
    {
        var (counter, screens) = (top_Coin.Node, UIMgr.S.uiRoot.Node);
        counter.AnchoredPosition = corner;
        if (!screens.AllBelow<PictureGraphic>().Exists(CoversHome) || screens.AllBelow<MyButton>().Exists(IsRoundAndThere))
            counter.AnchoredPosition += new Vector2(0, BelowOthers);

        static bool CoversHome(PictureGraphic ground) => (ground.IsSolid || ground is LandGround) && ground.Node.GetAbove<HomePanel>() == null;

        bool IsRoundAndThere(MyButton button) => button.Get<Shape>()?.StyleName == "round"
            && counter.Rect.Contains(counter.ToLocal(button.Node.ToWorldPoint(button.Node.Rect.Middle)));
    }

    /// <summary>What the item table does not know is left out.</summary>
    private async Task OnRhombusFly(List<(int Id, int Count)> given)
    {
        var items = given.FindAll(item => this.GetModel<ItemModel>().GetItemConfig(item.Id) != null);
        for (var i = 0; i < items.Count; i++)
        {
            var item = Take(EffectPool.Items)!;
            item.LocalPosition = new(RowOffset + (i - items.Count / 2) * ItemSpacing, 0);
            item.Find<Image>("Icon")!.SpriteName = ItemIcons.SpriteOf(items[i].Id);
            item.Find<MyText>("Count")!.Value = $"+{items[i].Count}";
            FlyRhombusItemAsync(item).Forget();
            await WaitForSeconds(0.1f);
        }
    }
}
