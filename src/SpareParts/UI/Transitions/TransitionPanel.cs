/*
 * Carries one change of panels through preparing, covering, opening and uncovering. OnPanelOpen
 * takes the request and starts the effect, whose reports to the handler methods set off each next
 * step. A request without an effect makes the panel serve as its own, which reports each step at
 * once.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Covers the screen while panels change behind it. Its own effect is none at all. Whether the next panel comes or not, the
/// screen is uncovered again.
/// </summary>
public sealed class TransitionPanel : AbstractPanel, ITransitionHandler, ITransitionAction
{
    private const int FadedIn = 1;
    private const float LongestLoad = 10;
    private const float LongestTransition = 30;

    [Bound] private readonly Group cover = null!;

    private TransitionHelper.OpenParam request = null!;
    private ITransitionAction? action;
    private AbstractPanel? nextPanel;

    public Group Cover => cover;

    TransitionPanel ITransitionHandler.transitionPanel => this;

    public ITransitionHandler transitionHandler { get; set; } = null!;

    public void OnTransitionPrepareFinish()
    {
        // Here the next panel is opened before the cover starts, and OpenNext then begins both
        // halves of the effect.
        if (action is { transitionSameTime: true }) OpenNext().Forget();
        else action?.TransitionIn(request.prePanel);
    }

    public void OnTransitionInFinish()
    {
        if (request.needClosePrePanel && request.prePanel is { IsAlive: true } left) UIMgr.S.ClosePanel(left);
        // With transitionSameTime the prepare step has already started OpenNext, so a second call
        // here would open the panel twice.
        if (action is { transitionSameTime: false }) OpenNext().Forget();
    }

    public void OnTransitionOutFinish()
    {
        nextPanel?.OnTransitionFinish(FadedIn);
        CloseSelfPanel();
    }

    void ITransitionAction.TransitionIn(AbstractPanel? panel) => OnTransitionInFinish();

    void ITransitionAction.TransitionOut(AbstractPanel? panel) => OnTransitionOutFinish();

    protected override void OnPanelOpen(object?[]? args)
    {
        if (ListHelper.TryGet<TransitionHelper.OpenParam>(args, 0) is not { } asked)
        {
            CloseSelfPanel();
            return;
        }
        // An effect that never reports its end must not keep the screen covered.
        TweenHelper.Delay(LongestTransition, CloseSelfPanel, Node);
        (request, action) = (asked, asked.action ?? this);
        // Must come before preparing, as the default PrepareTransition reports to this handler at
        // once.
        action.transitionHandler = this;
        action.PrepareTransition();
    }

    protected override void OnClose()
    {
        action?.OnTransitionDestroy();
        (action, nextPanel) = (null, null);
    }

    private async Task OpenNext()
    {
        if (request.nextPanelUIID is >= 0 and var uiID)
        {
            UIMgr.S.OpenPanel(uiID, PanelType.Auto, panel => nextPanel = panel, request.args);
            // The wait also ends when the panel is no longer among the active ones, so a failed
            // opening does not hold the cover for the full LongestLoad.
            await Wait.Until(() => nextPanel != null || UIMgr.S.GetPanelFromActive(uiID) == null, LongestLoad, Node);
        }
        // OnClose may have cleared the action during the wait; then there is no effect left to go
        // on with.
        if (action is not { } effect) return;
        effect.OnNextPanelReady();
        if (effect.transitionSameTime) effect.TransitionIn(request.prePanel);
        effect.TransitionOut(nextPanel);
    }
}
