namespace ZendaFramework;

/// <summary>An effect that covers the screen while one panel takes the place of another.</summary>
public interface ITransitionAction
{
    /// <summary>Ends when nothing of the old panel is seen any more.</summary>
    Task TransitionIn(TransitionPanel host, AbstractPanel? previous);

    /// <summary>Ends when the new panel is seen.</summary>
    Task TransitionOut(TransitionPanel host, AbstractPanel? next);
}
