/*
 * Fades the host's cover in and out, and returns tasks that end with each fade so that
 * TransitionPanel can wait for them.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A plain colour comes and goes.</summary>
public sealed class ColorFadeTransition : ITransitionAction
{
    public float FadeInDuration { get; init; } = 0.5f;

    public float FadeOutDelayTime { get; init; }

    public float FadeOutDuration { get; init; } = 1;

    public Task TransitionIn(TransitionPanel host, AbstractPanel? previous)
    {
        // FadeTo names only the end, so the start is set here.
        host.Cover.Alpha = 0;
        return host.Cover.FadeTo(1, FadeInDuration).SetEase(Ease.Linear).Done;
    }

    /// <summary>
    /// The delay holds the cover over the next panel before it fades.
    /// </summary>
    public Task TransitionOut(TransitionPanel host, AbstractPanel? next) =>
        host.Cover.FadeTo(0, FadeOutDuration).SetEase(Ease.Linear).SetDelay(FadeOutDelayTime).Done;
}
