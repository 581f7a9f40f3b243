namespace ZendaFramework;

/// <summary>Collects the timers of one owner, to cancel them together.</summary>
public sealed class TimerHelper
{
    private readonly List<int> ids = [];

    public void Add(int id) => ids.Add(id);

    public void Clear()
    {
        foreach (var id in ids) Timer.S.Cancel(id);
        ids.Clear();
    }
}
