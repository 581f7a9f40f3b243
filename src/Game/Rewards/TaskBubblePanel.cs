using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Says what a task asks for, and goes at a tap or after a while.</summary>
[UIInfoConfig(nameof(TaskBubblePanel))]
public sealed class TaskBubblePanel : AbstractPanel
{
    private const float SettleSeconds = 0.1f;
    private const float StaySeconds = 2.5f;

    [Bound("Root/Root")] private readonly Node root = null!;
    [Bound] private readonly MyButton closeBtn = null!;

    /// <param name="place">What the bubble points at, in the world.</param>
    public static void Open(Vector2 place, string sprite, string words) => UIMgr.S.OpenTopPanel<TaskBubblePanel>(place, sprite, words);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var bubble = new TaskBubble(root);
        bubble.Refresh(ListHelper.TryGet(args, 0, Vector2.Zero), ListHelper.TryGet<string>(args, 1), ListHelper.TryGet<string>(args, 2));
        TweenHelper.Delay(SettleSeconds, bubble.PopUp, Node);
        TweenHelper.Delay(SettleSeconds + StaySeconds, CloseSelfPanel, Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(closeBtn, CloseSelfPanel);
    }
}
