using System.Diagnostics;
using System.Globalization;

namespace ZendaFramework;

/// <summary>Measures one stretch of work and writes its duration to the log.</summary>
public sealed class TimeDebugger
{
    private long start;

    public void StartRecord() => start = Stopwatch.GetTimestamp();

    public void ShowCostTime(string tag) =>
        Log.Log_Game(tag + " cost:" + Stopwatch.GetElapsedTime(start).TotalSeconds.ToString(CultureInfo.InvariantCulture));
}
