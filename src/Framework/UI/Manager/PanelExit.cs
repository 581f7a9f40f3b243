using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows the closing animation of a panel that is closed already: it takes no taps and nobody finds it any more.</summary>
internal static class PanelExit
{
    private const string State = "Close";

    /// <summary>False for a panel without such an animation, or one that has played it before it closed.</summary>
    public static bool TryLeave(AbstractPanel panel, Node exit)
    {
        var node = panel.Node;
        if (panel.animator is not { IsRunning: true } animator || !animator.Has(State) || animator.CurrentState == State) return false;
        node.SetParent(exit, keepPlace: false);
        UITools.SetRaycastState(node, false);
        animator.IsUnscaled = true;
        animator.Play(State);
        Tween.Delay(animator.CurrentLength, node.Destroy).SetUnscaled().BindTo(node);
        return true;
    }
}
