using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What the player has been given: coins fly to their counter, other things rise in a row.</remarks>
public sealed partial class EffectPanel
{
    private const string Coins = "EffectCoinPoolName";
    private const float ItemSpacing = 130;

    [Bound] private readonly Top_Coin top_Coin = null!;

    private int coinFlights;

    protected override void OnUIInit()
    {
        base.OnUIInit();
        if (!GameObjectPoolMgr.S.HasPool(Coins)) GameObjectPoolMgr.S.AddPool(Coins, templates.Find("Coins")!.Copy(flyRoot), maxCount: 1, initCount: 0);
    }

    private Task ItemFly(int item, int count, Vector2 from) => item == ItemId.Coin ? CoinFly(count, from) : ItemRow([(item, count)]);

    private Task RewardFly(List<(int Id, int Count)> items, Vector2 from) => Task.WhenAll(
    [
        .. items.Where(item => item.Id == ItemId.Coin).Select(item => CoinFly(item.Count, from)),
        ItemRow(items.FindAll(item => item.Id != ItemId.Coin)),
    ]);

    /// <summary>Where the player sees no counter, this panel shows its own while coins fly.</summary>
    private async Task CoinFly(int count, Vector2 from)
    {
        var counter = FindCounter();
        if (counter == null)
        {
            coinFlights++;
            top_Coin.Node.Active = true;
        }
        var coins = GameObjectPoolMgr.S.Allocate(Coins)!;
        coins.SetParent(flyRoot);
        if (from == Vector2.Zero) coins.LocalPosition = from;
        else coins.Position = from;
        await coins.Get<CoinEffect>()!.Fly((counter ?? top_Coin).Coin.Position, count);
        if (counter == null) top_Coin.Node.Active = --coinFlights > 0;
    }

    /// <summary>The cameras of a journal fly to their counter on the home screen.</summary>
    private async Task CameraFly(int count)
    {
        const float lookSeconds = 0.4f, flySeconds = 0.9f;
        if (UIMgr.S.FindPanel<HomePanel>() is not { } home) return;
        var cameras = Take("Item");
        cameras.Find<Image>("Icon")!.SpriteName = ItemIcons.SpriteOf(ItemId.Camera);
        cameras.Find<MyText>("Count")!.Value = $"+{count}";
        AudioHelper.PlaySoundByName("add_one_camera");
        TweenHelper.DoScaleFromTo(cameras, 0.3f, 1.4f, lookSeconds).SetEase(Ease.OutBack);
        await Wait.Seconds(lookSeconds + 0.1f, cameras);
        var (from, to) = (cameras.Position, home.Top_Camera_HomePanel_Camera.Node.Position);
        cameras.ScaleTo(0.5f, flySeconds);
        await cameras.FollowPath([new(to.X + 100 * MathF.Sign(to.X - from.X), (from.Y + to.Y) / 2), to], flySeconds).SetEase(Ease.InOutQuad).Done;
        cameras.Destroy();
        SendEvent(EventID.CameraFlyFinish);
    }

    private static Top_Coin? FindCounter()
    {
        var screen = UIMgr.S.FindPanel<ShopPanel>() ?? (AbstractPanel?)UIMgr.S.FindPanel<GamePanel>();
        if (screen == null && UIMgr.S.IsBackHomePanel()) screen = UIMgr.S.FindPanel<HomePanel>();
        return screen?.Node.AllBelow<Top_Coin>().FirstOrDefault();
    }

    private async Task ItemRow(List<(int Id, int Count)> items)
    {
        for (var i = 0; i < items.Count; i++)
        {
            var item = Take("Item");
            item.LocalPosition = new((i - (items.Count - 1) / 2f) * ItemSpacing, 0);
            item.Find<Image>("Icon")!.SpriteName = ItemIcons.SpriteOf(items[i].Id);
            item.Find<MyText>("Count")!.Value = $"+{items[i].Count}";
            Rise(item).Forget();
            await Wait.Seconds(0.1f, Node);
        }

        static async Task Rise(Node item)
        {
            item.MoveLocalYTo(item.LocalPosition.Y + 60, 1.3f);
            await Wait.Seconds(0.7f, item);
            await item.GetOrAdd<Group>().FadeTo(0, 0.5f).Done;
            item.Destroy();
        }
    }
}
