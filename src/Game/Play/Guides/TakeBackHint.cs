using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows a player who hesitates over a tray that is no word that its cards can be taken back. Once is enough.</summary>
internal sealed class TakeBackHint(GamePanel panel)
{
    public const string Guide = "guide_selectCardCancel";
    private const int FirstLevel = 4;
    private const int FewestCards = 4;
    private const float ThinkSeconds = 2;

    private float thinkTime;

    public void ResetThinkTime() => thinkTime = 0;

    public void Tick(float seconds)
    {
        thinkTime = Engine.Current.Pointer.PressedThisFrame ? 0 : thinkTime + seconds;
        if (thinkTime >= ThinkSeconds) TryGuideCancel();
    }

    private void TryGuideCancel()
    {
        var tray = panel.Run.Board.Grid.selectCards;
        if (tray.Count < FewestCards || panel.Run.level < FirstLevel) return;
        ResetThinkTime();
        // He may be reading a lesson that has led him just so far.
        if (GamePanel.Guides.IsComplete(Guide) || panel.Submit.IsReady || StepGuide.IsCovered(panel, below: null)) return;
        GuideCardCancelPanel.Open(panel.Board.GetMono(tray[^3]).Node);
        GamePanel.Guides.Complete(Guide);
        panel.Reports.ReportTakeBackHint();
    }
}
