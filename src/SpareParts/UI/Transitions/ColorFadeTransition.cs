/*
 * Fades the panel's cover in and later out, and reports the end of each fade to the handler, which
 * must be set before either step runs.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A plain colour comes and goes.</summary>
public sealed class ColorFadeTransition : ITransitionAction
{
    public float FadeInDuration { get; init; } = 0.5f;

    public float FadeOutDelayTime { get; init; }

    public float FadeOutDuration { get; init; } = 1;

    public ITransitionHandler transitionHandler { get; set; } = null!;

    private Group Cover => transitionHandler.transitionPanel.Cover;

    public void TransitionIn(AbstractPanel? panel)
    {
        // Starts from clear whatever alpha the cover had, so the fade runs its whole way.
        Cover.Alpha = 0;
        Cover.FadeTo(1, FadeInDuration).SetEase(Ease.Linear).OnComplete(transitionHandler.OnTransitionInFinish);
    }

    public void TransitionOut(AbstractPanel? panel) =>
        Cover.FadeTo(0, FadeOutDuration).SetEase(Ease.Linear).SetDelay(FadeOutDelayTime).OnComplete(transitionHandler.OnTransitionOutFinish);
}
