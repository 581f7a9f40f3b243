using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Lies above every screen and shows what others ask for by events: flights, banners and bursts. Nobody waits for it; where a
/// flight's end matters, an event or a callback tells of it.
/// </summary>
[UIInfoConfig(nameof(EffectPanel), isPermanent: true)]
public sealed partial class EffectPanel : AbstractPanel
{
    [Bound] private readonly Node flyRoot = null!;
    [Bound] private readonly Node templates = null!;

    /// <summary>Everything that flies hangs here.</summary>
    public Node FlyRoot => flyRoot;

    private static GameObjectPoolMgr Pools => GameObjectPoolMgr.S;

    protected override void OnUIInit()
    {
        base.OnUIInit();
        AddPools(EffectPool.OfEveryScreen);
        corner = top_Coin.Node.AnchoredPosition;
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        On<ItemFly>(fly => OnItemFly(fly.Item, fly.Count, fly.From));
        On<RewardFly>(fly => OnRewardFly(fly.Items, fly.From));
        On<NumFly>(fly => OnNumFly(fly.From, fly.Text));
        On<StarFly>(fly => OnStarFly(fly.Count));
        On<CardKeyFly>(fly => OnKeyFly(fly.Pair, fly.From, fly.To, fly.Open));
        On<WordFly>(fly => OnWordFly(fly.Count, fly.To));
        On<WordsOfEncouragement>(praise => OnWordsOfEncouragement(praise.Kind, praise.Index, praise.Word ?? ""));
        RegisterEvent(EventID.CardEvent_Select, (_, _) => HidePraise());
        On<BonusGoalComplete>(goal => OnBonusGoalFly(goal.Medal));
        RegisterEvent(EventID.ShowBestFly, (_, _) => OnShowBestFly().Forget());
        On<ScoutGiftAnim>(gift => OnScoutGiftAnim(gift.Grade, gift.From, gift.Done));
        On<PlayTrailAsync>(trail => OnPlayTrail(trail.From, trail.To, trail.Done));
        On<CameraFly>(fly => OnCameraFly(fly.Count));
        RegisterEvent(EventID.Pool_Gamepanel_Add, AddGamepanelPool);
        RegisterEvent(EventID.Pool_Gamepanel_Remove, RemoveGamepanelPool);
        RegisterEvent(EventID.Pool_Settlepanel_Add, AddSettlePanelPool);
        RegisterEvent(EventID.Pool_Settlepanel_Remove, RemoveSettlePanelPool);
    }

    protected override void OnClose()
    {
        base.OnClose();
        RemovePools([.. EffectPool.OfEveryScreen, .. EffectPool.OfPlayScreen]);
    }

    private static void RemovePools(EffectPool[] pools) => Array.ForEach(pools, pool => Pools.RemovePool(pool.Name));

    /// <summary>A flight may outlast the screen that its pool belongs to.</summary>
    private static void GiveBack(Node node)
    {
        node.KillTweens();
        if (Pools.HasPool(node.Name)) Pools.Recycle(node);
        else node.Destroy();
    }

    private void AddPools(EffectPool[] pools)
    {
        foreach (var pool in pools)
            if (!Pools.HasPool(pool.Name)) Pools.AddPool(pool.Name, templates.Find(pool.Template)!.Copy(), pool.MostIdle, pool.UpFront);
    }

    private void AddGamepanelPool(int key, object?[] args) => AddPools(EffectPool.OfPlayScreen);

    private static void RemoveGamepanelPool(int key, object?[] args) => RemovePools(EffectPool.OfPlayScreen);

    private void AddSettlePanelPool(int key, object?[] args) => AddPools(EffectPool.OfResultScreen);

    private void RemoveSettlePanelPool(int key, object?[] args)
    {
        RemovePools(EffectPool.OfResultScreen);
        // The result's coins may still be on their way, but the next screen has things of its own in that corner.
        top_Coin.Get<Group>()!.Alpha = 0;
    }

    private void On<T>(Func<T, Task> show) where T : class, IEventContent => RegisterEvent<T>(content => show(content).Forget());

    /// <summary>A new copy of a template, in the middle of the screen or at a place of it.</summary>
    private Node Create(string template, Vector2? position = null) => Put(templates.Find(template)!.Copy(), position);

    /// <summary>The same from a pool, to be given back; null while the screen that the pool belongs to is not open.</summary>
    private Node? Take(EffectPool pool, Vector2? position = null) => Pools.HasPool(pool.Name) ? Put(Pools.Allocate(pool.Name)!, position) : null;

    private Node Put(Node node, Vector2? position)
    {
        node.SetParent(flyRoot, keepPlace: false);
        (node.Position, node.Scale, node.Rotation) = (position ?? flyRoot.Position, Vector2.One, 0);
        return node;
    }
}
