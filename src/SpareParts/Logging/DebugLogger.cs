using System.Diagnostics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Mirrors the host's log into a file, and its last warnings and errors onto the screen. Off until it is set up.</summary>
[TBehaviourSingletonName("[Tools]/DebugLogger")]
public sealed class DebugLogger : TBehaviourSingleton<DebugLogger>
{
    private const int KeptLines = 21;
    private const int DumpedCallers = 5;

    private readonly Lock writing = new();
    private readonly Queue<string> lines = new();
    private readonly List<string> unwritten = [];
    private string? file;
    private Text? readout;
    private bool hasNewLines;

    /// <summary>Starts the mirror. Its file is "outLog.txt", begun anew in the given folder or else in the player's own.</summary>
    public void InitDebuggerLog(string? dumpPath, bool dump2File, bool dump2Screen)
    {
        var path = Path.Combine(string.IsNullOrEmpty(dumpPath) ? PathHelper.persistentDataPath : dumpPath, "outLog.txt");
        Log.i("Init[DebugLogger]");
        Log.i("日志记录文件：" + path);
        if (dump2File)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.Delete(path);
        }
        file = dump2File ? path : null;
        readout?.Node.Destroy();
        readout = dump2Screen ? ScreenReadout.Create(Node, new Color(1, 0, 0, 1), TextVerticalAlign.Top) : null;
        hasNewLines = true;
        HostLog.Written -= HandleLog;
        if (dump2File || dump2Screen) HostLog.Written += HandleLog;
    }

    /// <summary>Puts a line on the screen; the oldest one makes room for it.</summary>
    public void SaveLog(params object?[] objs)
    {
        lock (writing)
        {
            lines.Enqueue(string.Join(", ", objs));
            if (lines.Count > KeptLines) lines.Dequeue();
            hasNewLines = true;
        }
    }

    /// <summary>Writes the nearest callers to the log.</summary>
    public static void DumpStack()
    {
        var callers = new StackTrace(1, true).GetFrames().Take(DumpedCallers);
        Log.w("********** BEGIN STACK **********");
        Log.w(string.Concat(callers.Select(frame => $"{frame.GetFileName()}: {frame.GetMethod()?.Name}() :[{frame.GetFileLineNumber()}]\n")));
        Log.w("**********  END STACK **********");
    }

    protected override void OnFrame()
    {
        lock (writing)
        {
            if (hasNewLines && readout != null) readout.Value = string.Join('\n', lines);
            hasNewLines = false;
            if (file == null || unwritten.Count == 0) return;
            File.AppendAllLines(file, unwritten);
            unwritten.Clear();
        }
    }

    protected override void OnDestroy() => HostLog.Written -= HandleLog;

    private void HandleLog(HostLogLevel level, string text)
    {
        if (level != HostLogLevel.Info) SaveLog(text);
        if (file == null) return;
        lock (writing) unwritten.Add(text);
    }
}
