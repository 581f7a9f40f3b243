namespace ZendaFramework;

/// <summary>An effect that covers the screen while one panel takes the place of another. It tells its handler of the end of each step.</summary>
public interface ITransitionAction
{
    ITransitionHandler transitionHandler { get; set; }

    /// <summary>The next panel is opened first; covering and uncovering then begin together.</summary>
    bool transitionSameTime => false;

    void PrepareTransition() => transitionHandler.OnTransitionPrepareFinish();

    /// <summary>Over when nothing of the old panel is seen any more.</summary>
    void TransitionIn(AbstractPanel? panel);

    /// <summary>Over when the new panel is seen.</summary>
    void TransitionOut(AbstractPanel? panel);

    void OnNextPanelReady()
    {
    }

    void OnTransitionDestroy()
    {
    }
}
