namespace Cardwise.Host;

/// <summary>All tweens that are under way, moved once a frame in the order they were made.</summary>
internal sealed class TweenList(Clock clock)
{
    private readonly List<Tween> tweens = [];

    public void Add(Tween tween) => tweens.Add(tween);

    public void Run()
    {
        // Tweens made while others move have their first step in the next frame.
        var count = tweens.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = tweens[i];
            if (tween.IsNested || !tween.IsActive) continue;
            try
            {
                tween.Advance(clock);
            }
            catch (Exception exception)
            {
                HostLog.Error("tween", exception);
                tween.End();
            }
        }

        tweens.RemoveAll(static tween => !tween.IsActive);
    }

    public void Kill(Node target, bool complete)
    {
        // Completing one may start others for the same node: those stay.
        for (int i = 0, count = tweens.Count; i < count; i++)
        {
            var tween = tweens[i];
            if (tween.IsActive && (tween.Target == target || tween.Target is Component component && component.Node == target))
                tween.Kill(complete);
        }
    }
}
