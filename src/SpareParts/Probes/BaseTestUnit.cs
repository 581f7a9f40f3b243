namespace ZendaFramework;

/// <summary>An exercise that is run by hand and writes what it sees to the log.</summary>
public abstract class BaseTestUnit
{
    public abstract void StartTest();

    protected static void WriteBegin(string name) => Log.i($"*********** {name} Begin **********");

    /// <summary>Logs in one line what a container shows its visitor.</summary>
    protected static void WriteVisit<T>(Action<Action<T>> accept)
    {
        var seen = new List<T>();
        accept(seen.Add);
        Log.i(string.Join(' ', seen));
    }
}
