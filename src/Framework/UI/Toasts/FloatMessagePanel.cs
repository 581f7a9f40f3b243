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
    private static readonly Vector2 Way = new(0, 260);

    [Bound] private readonly Node template = null!;

    private float lastTime = float.NegativeInfinity;
    private int shown;

    public override int sortIndex => UIRoot.FLOAT_PANEL_INDEX;

    /// <summary>Opens the panel if it is not there.</summary>
    public static void ShowFloatMsg(string? msg)
    {
        if (msg == null) return;
        if (UIMgr.S.FindPanel((int)EngineUI.FloatMessagePanel) is FloatMessagePanel panel) panel.PlayFloatMessage(msg);
        else UIMgr.S.OpenTopPanel(EngineUI.FloatMessagePanel, null, msg);
    }

    public void PlayFloatMessage(string msg)
    {
        var now = Engine.Current.Clock.UnscaledTime;
        if (now - lastTime <= ShortestGap) return;
        lastTime = now;
        shown++;
        var message = template.Copy(Node);
        message.GetBelow<MyText>(includeInactive: true)!.Value = msg;
        message.Active = true;
        var sequence = new Sequence();
        sequence.Append(message.MoveLocalTo(message.LocalPosition + Way, RiseSeconds).SetEase(Ease.Linear));
        sequence.Append(message.GetOrAdd<Group>().FadeTo(0, FadeSeconds));
        sequence.BindTo(Node).OnComplete(() =>
        {
            message.Destroy();
            if (--shown == 0) CloseSelfPanel();
        });
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        if (ListHelper.TryGet<string>(args, 0) is { } message) PlayFloatMessage(message);
    }
}
