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
        if (UIMgr.S.FindPanel<GameTipPanel>() is { } open) open.TryShowDown(button.Position, text);
        else PlayTips.Show(button, text, above: true);
        timer?.Kill();
        if (closesSoon) timer = Tween.Delay(Seconds, () => UIMgr.S.ClosePanel<GameTipPanel>()).BindTo(button);
    }
}
