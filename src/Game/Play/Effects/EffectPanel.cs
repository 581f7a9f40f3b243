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
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        On(EventID.ItemFly, args => OnItemFly(ListHelper.TryGet(args, 0, 0), ListHelper.TryGet(args, 1, 0), Place(args, 2)));
        On(EventID.RewardFly, args => OnRewardFly(ListHelper.TryGet<List<(int, int)>>(args, 0, []), Place(args, 1)));
        On(EventID.NumFly, args => OnNumFly(Place(args, 0), ListHelper.TryGet(args, 1, "")));
        On(EventID.StarFly, args => OnStarFly(ListHelper.TryGet(args, 0, 0)));
        On(EventID.CardKeyFly, args => OnKeyFly(ListHelper.TryGet(args, 0, 1), Place(args, 1), Place(args, 2), Callback(args, 3)));
        On(EventID.WordFly, args => OnWordFly(ListHelper.TryGet(args, 0, 0), Place(args, 1)));
        On(EventID.WordsOfEncouragement, args => OnWordsOfEncouragement(ListHelper.TryGet(args, 0, ComboEffect.ComboType.Combo1), ListHelper.TryGet(args, 1, 0), ListHelper.TryGet(args, 2, "")));
        On(EventID.BonusGoalComplete, args => OnBonusGoalFly(Place(args, 0)));
        On(EventID.ShowBestFly, _ => OnShowBestFly());
        On(EventID.ScoutGiftAnim, args => OnScoutGiftAnim(ListHelper.TryGet(args, 0, 0), Place(args, 1), Callback(args, 2)));
        On(EventID.PlayTrailAsync, args => OnPlayTrail(Place(args, 0), Place(args, 1), Callback(args, 2)));
        On(EventID.CameraFly, args => OnCameraFly(ListHelper.TryGet(args, 0, 0)));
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

    private static Vector2 Place(object?[] args, int index) => args.ElementAtOrDefault(index) switch
    {
        Vector2 place => place,
        Vector3 place => new(place.X, place.Y),
        _ => Vector2.Zero,
    };

    private static Action? Callback(object?[] args, int index) => ListHelper.TryGet<Action?>(args, index, null);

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

    private void On(EventID id, Func<object?[], Task> flight) => RegisterEvent(id, (_, args) => flight(args).Forget());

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
