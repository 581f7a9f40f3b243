using System.Diagnostics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Mirrors the host's log into a file, and keeps its last warnings and errors for a look. Off until it is set up.</summary>
[TBehaviourSingletonName("[Tools]/DebugLogger")]
public sealed class DebugLogger : TBehaviourSingleton<DebugLogger>
{
    private const int KeptLines = 21;

    private readonly Lock writing = new();
    private readonly Queue<string> lines = new();
    private readonly List<string> unwritten = [];
    private string? path;

    /// <summary>The last warnings and errors, the oldest first.</summary>
    public IReadOnlyCollection<string> Lines => lines;

    /// <summary>Starts the mirror with an empty file "outLog.txt" in a folder.</summary>
    public void InitDebuggerLog(string dumpPath)
    {
        path = Path.Combine(dumpPath, "outLog.txt");
        File.Delete(path);
        HostLog.Written -= HandleLog;
        HostLog.Written += HandleLog;
    }

    /// <summary>Writes the nearest callers to the log.</summary>
    public static void DumpStack() =>
        Log.w("********** BEGIN STACK **********\n" + string.Concat(new StackTrace(1, true).GetFrames().Take(5)));

    protected override void OnFrame()
    {
        lock (writing)
        {
            if (path == null || unwritten.Count == 0) return;
            File.AppendAllLines(path, unwritten);
            unwritten.Clear();
        }
    }

    protected override void OnDestroy() => HostLog.Written -= HandleLog;

    private void HandleLog(HostLogLevel level, string text)
    {
        lock (writing)
        {
            unwritten.Add(text);
            if (level == HostLogLevel.Info) return;
            lines.Enqueue(text);
            if (lines.Count > KeptLines) lines.Dequeue();
        }
    }
}
