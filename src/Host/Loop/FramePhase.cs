namespace Cardwise.Host;

/// <summary>
/// One place in the frame's fixed order. Actions run in the order they were added; one that throws is logged and the
/// others still run. Actions added while the phase runs begin in the next frame, removed ones stop at once.
/// </summary>
public sealed class FramePhase(string name)
{
    private readonly List<Action?> actions = [];
    private bool hasGaps;

    public void Add(Action action) => actions.Add(action);

    public void Remove(Action action)
    {
        var index = actions.LastIndexOf(action);
        if (index < 0) return;
        actions[index] = null;
        hasGaps = true;
    }

    internal void Run()
    {
        for (int i = 0, count = actions.Count; i < count; i++)
        {
            if (actions[i] is not { } action) continue;
            try
            {
                action();
            }
            catch (Exception exception)
            {
                HostLog.Error(name, exception);
            }
        }

        if (!hasGaps) return;
        actions.RemoveAll(action => action == null);
        hasGaps = false;
    }
}
