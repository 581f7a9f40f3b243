using System.Diagnostics;
using System.Globalization;

namespace Cardwise.Host;

/// <summary>Logs how long after its start the program has come to a certain point. Silent unless asked for.</summary>
public static class Milestones
{
    private static Task logging = Task.CompletedTask;

    public static bool AreLogged { get; set; }

    public static void Reach(string point)
    {
        if (!AreLogged) return;
        var now = DateTime.UtcNow;
        // Asking the system about the process takes long enough to show in the next figure.
        logging = logging.ContinueWith(_ => Log(point, now), TaskScheduler.Default);
    }

    private static void Log(string point, DateTime reached)
    {
        using var process = Process.GetCurrentProcess();
        var time = reached - process.StartTime.ToUniversalTime();
        HostLog.Info(string.Create(CultureInfo.InvariantCulture,
            $"{point}: {time.TotalMilliseconds:0} ms, {process.TotalProcessorTime.TotalMilliseconds:0} ms of work, {process.WorkingSet64 >> 20} MB"));
    }
}
