/*
 * Shows short messages on plates drawn from a pool. The static entry hands the text to the open
 * panel, or opens the panel with the text as its argument for OnPanelOpen to show. Both ways end
 * in the overload that takes a FloatMsg, which checks the gap, animates a plate and keeps it
 * counted in shown until it is back in the pool.
 */
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Short messages that rise over everything and fade. One that comes too soon after another is dropped; the panel closes when
/// the last one is gone.
/// </summary>
public sealed class FloatMessagePanel : AbstractPanel
{
    private const float RiseSeconds = 1;
    private const float FadeSeconds = 0.5f;
    private const float ShortestGap = 0.1f;
    private const int UpFront = 5;
    private static readonly Vector2 Way = new(0, 260);

    [Bound] private readonly Node template = null!;

    private GameObjectPool? pool;
    /// <summary>
    /// Negative infinity makes the gap before the first message endless, so the check lets that one
    /// through.
    /// </summary>
    private float lastTime = float.NegativeInfinity;
    private int shown;

    public override int sortIndex => UIRoot.FLOAT_PANEL_INDEX;

    /// <summary>Opens the panel if it is not there. Until it stands, further messages come too soon.</summary>
    public static void ShowFloatMsg(string? msg)
    {
        if (msg == null) return;
        UIDataTable.AddPanelDataCache(EngineUI.FloatMessagePanel, cacheCount: 0);
        if (UIMgr.S.FindPanel((int)EngineUI.FloatMessagePanel) is FloatMessagePanel { hasOpen: true } panel) panel.ShowMsg(msg);
        else if (UIMgr.S.GetPanelFromActive((int)EngineUI.FloatMessagePanel) == null) UIMgr.S.OpenTopPanel(EngineUI.FloatMessagePanel, null, msg);
    }

    public bool CheckIsShowAble() => Engine.Current.Clock.UnscaledTime - lastTime > ShortestGap;

    public void ShowMsg(string? msg)
    {
        if (msg != null) PlayFloatMessage(msg);
    }

    public void PlayFloatMessage(string msg)
    {
        if (!BehaviourSingleton.isApplicationQuit) ShowMsg(new FloatMsg(msg), check: true);
    }

    /// <param name="check">Off: it is shown however soon it comes.</param>
    public void ShowMsg(FloatMsg msgVo, bool check)
    {
        if (check && !CheckIsShowAble()) return;
        pool ??= GameObjectPoolMgr.S.CreatePool("FloatMessagePool", template, -1, UpFront, UIPoolStrategy.S);
        if (pool.Allocate() is not { } message) return;
        // Set only once a plate is in hand, so a dropped message does not lengthen the wait for
        // the next.
        lastTime = Engine.Current.Clock.UnscaledTime;
        shown++;
        message.SetParent(Node, keepPlace: false);
        message.AnchoredPosition = template.AnchoredPosition;
        message.Active = true;
        message.Get<FloatMessageItem>()!.SetFloatMsg(msgVo);
        var plate = message.GetOrAdd<Group>();
        // A plate that was used before ended its last run at alpha 0 and would stay unseen without
        // this.
        plate.Alpha = 1;
        var sequence = new Sequence();
        sequence.Append(message.MoveLocalTo(message.LocalPosition + Way, RiseSeconds).SetEase(Ease.Linear));
        sequence.Append(plate.FadeTo(0, FadeSeconds));
        sequence.BindTo(Node).OnComplete(() =>
        {
            pool.Recycle(message);
            // With two plates in the air, the first to end leaves 1 and the panel stays; the
            // second leaves 0 and closes it.
            if (--shown == 0) CloseSelfPanel();
        });
    }

    protected override void OnPanelOpen(object?[]? args) => ShowMsg(ListHelper.TryGet<string>(args, 0));

    protected override void BeforeDestroy()
    {
        base.BeforeDestroy();
        // The template is a bound node of this panel, so the pool is told to spare it.
        pool?.RemoveAllObject(destroySelf: true, destroyPrefab: false);
    }
}
