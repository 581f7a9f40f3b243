using System.Diagnostics;
using System.Globalization;

namespace Cardwise.Host;

/// <summary>Logs how long after its start the program has come to a certain point. Silent unless asked for.</summary>
public static class Milestones
{
    public static bool AreLogged { get; set; }

    public static void Reach(string point)
    {
        if (!AreLogged) return;
        using var process = Process.GetCurrentProcess();
        var time = DateTime.Now - process.StartTime;
        HostLog.Info(string.Create(CultureInfo.InvariantCulture,
            $"{point}: {time.TotalMilliseconds:0} ms, {process.TotalProcessorTime.TotalMilliseconds:0} ms of work, {process.WorkingSet64 >> 20} MB"));
    }
}
