namespace Cardwise.Host;

/// <summary>The waits that are under way, tested once a frame in the order they began.</summary>
internal sealed class WaitList
{
    private readonly List<Entry> entries = [];

    public Task Add(Node? owner, Func<bool> isOver)
    {
        var entry = new Entry(owner, isOver);
        if (owner is { IsAlive: false }) entry.Source.SetCanceled();
        else entries.Add(entry);
        return entry.Source.Task;
    }

    public void Run()
    {
        // Continuations run inside SetResult and may begin new waits: those are looked at in the next frame.
        var count = entries.Count;
        for (var i = 0; i < count; i++)
        {
            var entry = entries[i];
            if (entry.Owner is { IsAlive: false }) entry.End(() => entry.Source.TrySetCanceled());
            else if (IsOver(entry)) entry.End(() => entry.Source.TrySetResult());
        }

        entries.RemoveAll(entry => entry.HasEnded);
    }

    private static bool IsOver(Entry entry)
    {
        try
        {
            return entry.IsOver();
        }
        catch (Exception exception)
        {
            entry.End(() => entry.Source.TrySetException(exception));
            return false;
        }
    }

    private sealed class Entry(Node? owner, Func<bool> isOver)
    {
        public Node? Owner { get; } = owner;

        public Func<bool> IsOver { get; } = isOver;

        public TaskCompletionSource Source { get; } = new();

        public bool HasEnded { get; private set; }

        public void End(Action finish)
        {
            HasEnded = true;
            finish();
        }
    }
}
