using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A round window that closes over the old panel and opens over the new one.</summary>
public sealed class FadeInOutAction : ITransitionAction
{
    private const float Seconds = 1;

    public Task TransitionIn(TransitionPanel host, AbstractPanel? previous)
    {
        host.Cover.Alpha = 1;
        return MoveHole(host, Reach(host), 0).Done;
    }

    public Task TransitionOut(TransitionPanel host, AbstractPanel? next) => MoveHole(host, 0, Reach(host)).SetEase(Ease.InQuad).Done;

    private static float Reach(TransitionPanel host) => host.Node.Size.Length();

    private static Tween MoveHole(TransitionPanel host, float from, float to) =>
        Tween.Float(from, to, Seconds, width => host.Window.HoleSize = new(width)).BindTo(host.Node);
}
