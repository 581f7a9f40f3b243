namespace ZendaFramework;

/// <summary>Hears from an effect that a step of it is over.</summary>
public interface ITransitionHandler
{
    /// <summary>The panel on which the effect is shown.</summary>
    TransitionPanel transitionPanel { get; }

    void OnTransitionPrepareFinish();

    void OnTransitionInFinish();

    void OnTransitionOutFinish();
}
