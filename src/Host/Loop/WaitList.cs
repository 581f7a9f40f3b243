namespace Cardwise.Host;

/// <summary>The waits that are under way, tested once a frame in the order they began.</summary>
/// <param name="sparesNewOnes">A wait that began in this frame is first looked at in the next one.</param>
internal sealed class WaitList(Clock clock, bool sparesNewOnes)
{
    private readonly List<Entry> entries = [];

    public Task Add(Node? owner, Func<bool> isOver)
    {
        var entry = new Entry(owner, isOver, clock.FrameCount);
        if (owner is { IsAlive: false }) entry.Source.SetCanceled();
        else entries.Add(entry);
        return entry.Source.Task;
    }

    public void Run()
    {
        // What continues here may begin new waits: those have to wait for the next frame in any case.
        for (int i = 0, count = entries.Count; i < count; i++) Test(entries[i]);
        entries.RemoveAll(static entry => entry.Source.Task.IsCompleted);
    }

    private void Test(Entry entry)
    {
        if (entry.Owner is { IsAlive: false })
        {
            entry.Source.TrySetCanceled();
            return;
        }

        if (sparesNewOnes && entry.BegunInFrame == clock.FrameCount) return;
        bool isOver;
        try
        {
            isOver = entry.IsOver();
        }
        catch (Exception exception)
        {
            entry.Source.TrySetException(exception);
            return;
        }
        if (isOver) entry.Source.TrySetResult();
    }

    private sealed record Entry(Node? Owner, Func<bool> IsOver, int BegunInFrame)
    {
        public TaskCompletionSource Source { get; } = new();
    }
}
