namespace ZendaFramework;

/// <summary>Leads from one panel to the next behind an effect: <c>TransitionHelper.Open(EngineUI.X, closes: old)</c>.</summary>
public static class TransitionHelper
{
    /// <param name="nextPanelUIID">The panel to open behind the cover; null only covers and uncovers.</param>
    /// <param name="action">The effect; without one the panels change at once.</param>
    /// <param name="closes">The panel to close behind the cover.</param>
    public static void Open(int? nextPanelUIID, ITransitionAction? action = null, AbstractPanel? closes = null, params object?[] args) =>
        UIMgr.S.OpenTopPanel(EngineUI.TransitionPanel, null, new Request(nextPanelUIID, action, closes, args));

    internal sealed record Request(int? NextPanelUIID, ITransitionAction? Action, AbstractPanel? Closes, object?[] Args);
}
