using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows effects by the names of their layouts, for a time or until they are taken back. Those with a pool are used again.</summary>
[TBehaviourSingletonName("[Tools]/EffectMgr")]
public sealed class EffectMgr : TBehaviourSingleton<EffectMgr>
{
    private const int ScreenOrder = 1000;

    private readonly ResLoader loader = ResLoader.Allocate("EffectLoader");
    private readonly List<EffectBase> active = [];

    public IReadOnlyList<EffectBase> activeEffects => active;

    public override void OnSingletonInit() => UIDataTable.AddPanelDataCache(EngineUI.ScreenEffectPanel, cacheCount: 1);

    public void AddEffectPool(string name, int max, int init)
    {
        if (Create(name) is { } effect) GameObjectPoolMgr.S.AddPool(name, effect, max, init);
    }

    /// <summary>Below all panels. Without a life time it stays until somebody recycles it.</summary>
    public Node? ShowEffect(string effectName, Vector2 worldPos, float lifeTime, Action? callback = null)
    {
        var effect = AllocateEffectObj(effectName);
        if (effect != null) Put(effect, Node, worldPos, lifeTime, callback);
        return effect;
    }

    /// <summary>Above the panels, on a panel of its own.</summary>
    public Node? ShowScreenEffect(string effectName, Vector2 worldPos, float lifeTime, int sortOffset = 0, Action? callback = null)
    {
        var effect = AllocateEffectObj(effectName);
        if (effect == null) return null;
        if (UIMgr.S.FindPanel((int)EngineUI.ScreenEffectPanel) is { } panel) Place(panel);
        else UIMgr.S.OpenTopPanel(EngineUI.ScreenEffectPanel, Place);
        return effect;

        void Place(AbstractPanel panel) => DoShowScreenEffect(effect, panel.Node, ScreenOrder + sortOffset, worldPos, lifeTime, callback);
    }

    /// <summary>On a node of a panel, or above all panels when there is none.</summary>
    public Node? ShowScreenEffectInPanel(string effectName, Vector2 worldPos, float lifeTime, Node? root, int sortOrder, Action? callback = null)
    {
        if (root is not { IsAlive: true }) return ShowScreenEffect(effectName, worldPos, lifeTime, 0, callback);
        var effect = AllocateEffectObj(effectName);
        if (effect != null) DoShowScreenEffect(effect, root, sortOrder, worldPos, lifeTime, callback);
        return effect;
    }

    public void DoShowScreenEffect(Node effect, Node root, int sortOrder, Vector2 worldPos, float lifeTime, Action? callback = null)
    {
        effect.Scale = Vector2.One;
        effect.SetAllLayer(LayerDefine.LAYER_UI);
        SetParticleRender(effect, sortOrder);
        Put(effect, root, worldPos, lifeTime, callback);
    }

    public static void SetParticleRender(Node effect, int order) => UITools.SetDrawingOrder(effect, order);

    /// <summary>No more particles come; those that are there live out their time.</summary>
    public static void ResetParticle(Node effectObj)
    {
        foreach (var part in effectObj.AllBelow<Particles>()) part.Stop();
    }

    /// <summary>False for an effect without a pool, which is destroyed.</summary>
    public bool RecycleEffect(Node? effect)
    {
        if (effect is not { IsAlive: true }) return false;
        ResetParticle(effect);
        if (effect.Get<EffectBase>() is { } shown && active.Remove(shown))
        {
            shown.active = false;
            shown.Reset();
        }
        if (!GameObjectPoolMgr.S.HasPool(effect.Name))
        {
            effect.Destroy();
            return false;
        }
        effect.Scale = Vector2.One;
        GameObjectPoolMgr.S.Recycle(effect);
        return true;
    }

    /// <summary>From its pool, or a new copy; null for a name without a layout.</summary>
    public Node? AllocateEffectObj(string effectName) =>
        GameObjectPoolMgr.S.HasPool(effectName) ? GameObjectPoolMgr.S.Allocate(effectName) : Create(effectName);

    private Node? Create(string effectName)
    {
        if ((loader.LoadSync(effectName) as NodeTemplate)?.Create() is not { } effect) return null;
        effect.Name = effectName;
        return effect;
    }

    private void Put(Node effect, Node root, Vector2 worldPos, float lifeTime, Action? callback)
    {
        effect.SetParent(root, keepPlace: false);
        effect.Position = worldPos;
        if (effect.Get<EffectBase>() is { active: false } shown)
        {
            shown.active = true;
            active.Add(shown);
        }
        if (lifeTime <= 0) return;
        this.CallWithDelay(lifeTime, () =>
        {
            RecycleEffect(effect);
            callback?.Invoke();
        }).Forget();
    }
}
