/*
 * Runs one request from start to end: cover, close the old panel, open the next, uncover, then
 * close itself. The request's effect works on Cover and Window, and its tasks decide when the next
 * step begins. Without an effect the panels change uncovered.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Covers the screen while panels change behind it. However that ends, the screen is uncovered again.</summary>
public sealed class TransitionPanel : AbstractPanel
{
    private const int FadedIn = 1;
    private const float LongestLoad = 10;

    [Bound] private readonly Group cover = null!;
    [Bound("Cover")] private readonly DimWithHole window = null!;

    public Group Cover => cover;

    public DimWithHole Window => window;

    protected override void OnPanelOpen(object?[]? args)
    {
        if (ListHelper.TryGet<TransitionHelper.Request>(args, 0) is { } request) Run(request).Forget();
        else CloseSelfPanel();
    }

    private async Task Run(TransitionHelper.Request request)
    {
        try
        {
            if (request.Action != null) await request.Action.TransitionIn(this, request.Closes);
            // Only after TransitionIn has ended, or the old panel would be seen to vanish.
            UIMgr.S.ClosePanel(request.Closes);
            var next = request.NextPanelUIID is { } uiID ? await OpenNext(uiID, request.Args) : null;
            if (request.Action != null) await request.Action.TransitionOut(this, next);
            next?.OnTransitionFinish(FadedIn);
        }
        finally
        {
            // Reached after an exception too, so the cover cannot stay behind.
            CloseSelfPanel();
        }
    }

    private async Task<AbstractPanel?> OpenNext(int uiID, object?[] args)
    {
        AbstractPanel? opened = null;
        UIMgr.S.OpenPanel(uiID, PanelType.Auto, panel => opened = panel, args);
        // A panel that leaves the active list without calling back also ends the wait;
        // TransitionOut then gets null.
        await Wait.Until(() => opened != null || UIMgr.S.GetPanelFromActive(uiID) == null, LongestLoad, Node);
        return opened;
    }
}
