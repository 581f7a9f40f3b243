using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Cardwise.Bench;

/// <summary>
/// Times a frame by the wall on a calm machine. On a busy one it counts work instead: all of this thread's, and that of the others
/// as if it were spread over all processors.
/// </summary>
internal static class FrameClock
{
    private const int ThreadClock = 3;

    private static readonly bool CountsWork = OperatingSystem.IsLinux() && GetLoad() > Environment.ProcessorCount / 2.0;

    public static string Unit => CountsWork ? "ms cpu" : "ms";

    public static double Milliseconds
    {
        get
        {
            if (!CountsWork) return Stopwatch.GetElapsedTime(0).TotalMilliseconds;
            _ = GetTime(ThreadClock, out var time);
            var own = time.Seconds * 1e3 + time.Nanoseconds / 1e6;
            return own + (Environment.CpuUsage.TotalTime.TotalMilliseconds - own) / Environment.ProcessorCount;
        }
    }

    public static double MillisecondsOf(Action frame)
    {
        var before = Milliseconds;
        frame();
        return Milliseconds - before;
    }

    private static double GetLoad() => double.Parse(File.ReadAllText("/proc/loadavg").Split(' ')[0], CultureInfo.InvariantCulture);

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out Time time);

    private readonly record struct Time(long Seconds, long Nanoseconds);
}
