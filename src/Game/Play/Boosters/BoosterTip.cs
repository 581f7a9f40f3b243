using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The bubble over a booster's button that says why it cannot be used. There is only ever one.</summary>
internal sealed class BoosterTip(Node button)
{
    private const float Seconds = 2;

    private Tween? timer;

    /// <param name="closesSoon">Off, the bubble stays as long as any other.</param>
    public void Show(string text, bool closesSoon = true)
    {
        timer?.Kill();
        if (UIMgr.S.FindPanel<GameTipPanel>() is not { } open)
        {
            PlayTips.Show(button, text, above: true, shown: closesSoon ? CloseSoon : null);
            return;
        }
        open.TryShowDown(button.Position, text);
        if (closesSoon) CloseSoon(open);
    }

    /// <summary>Only this bubble: another tap may have opened its own by then.</summary>
    private void CloseSoon(AbstractPanel bubble) => timer = Tween.Delay(Seconds, bubble.CloseSelfPanel).BindTo(bubble.Node);
}
