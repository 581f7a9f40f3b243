namespace ZendaFramework;

/// <summary>
/// The listeners of one event key. While the event is being sent, a removed listener is skipped and an added one is
/// still called; one that leaves and comes back keeps its place, so it cannot be called over and over in one sending.
/// </summary>
internal sealed class EventListeners
{
    private readonly List<Entry> entries = [];
    private int sending;
    private bool hasRemoved;

    public IEnumerable<OnEvent> All => entries.Select(entry => entry.Listener);

    public bool Add(OnEvent listener)
    {
        var index = IndexOf(listener);
        if (index < 0)
        {
            entries.Add(new Entry(listener, false));
            return true;
        }
        if (!entries[index].Removed) return false;
        entries[index] = new Entry(listener, false);
        return true;
    }

    public void Remove(OnEvent listener)
    {
        var index = IndexOf(listener);
        if (index < 0) return;
        if (sending == 0)
        {
            entries.RemoveAt(index);
            return;
        }
        entries[index] = new Entry(listener, true);
        hasRemoved = true;
    }

    public void Send(int key, object?[] param)
    {
        sending++;
        try
        {
            for (var i = 0; i < entries.Count; i++)
                if (!entries[i].Removed) entries[i].Listener(key, param);
        }
        finally
        {
            if (--sending == 0 && hasRemoved)
            {
                entries.RemoveAll(static entry => entry.Removed);
                hasRemoved = false;
            }
        }
    }

    private int IndexOf(OnEvent listener) => entries.FindIndex(entry => entry.Listener == listener);

    private readonly record struct Entry(OnEvent Listener, bool Removed);
}
