using System.Diagnostics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Extension methods that the whole game uses, one file a theme.</summary>
public static partial class CustomExtensions
{
    private const float PointsPerInch = 160;

    /// <summary>
    /// Calls an action after some seconds of game time; 0 or less means the next frame. The call dies with the component's node, and
    /// also when that is switched off meanwhile.
    /// </summary>
    public static Task CallWithDelay(this Component obj, float delay, Action? call) => DoCallWithDelay(call, delay, obj.Node);

    public static async Task DoCallWithDelay(Action? call, float delay, Node? owner = null)
    {
        var isOff = false;
        var time = delay <= 0 ? Wait.NextFrame(owner) : Wait.Seconds(delay, owner);
        await Wait.Until(() => (isOff = owner is { ActiveInHierarchy: false }) || time.IsCompleted, owner);
        if (!isOff) call?.Invoke();
    }

    /// <summary>Runs an action and writes to the host's log how long it took.</summary>
    public static void ProcessFuncRunTime(string tag, Action run)
    {
        var start = Stopwatch.GetTimestamp();
        run();
        HostLog.Info(FormattableString.Invariant($"{tag} {Stopwatch.GetElapsedTime(start).TotalMilliseconds} ms"));
    }

    /// <summary>Whether the device is on any network; nothing is sent to find out.</summary>
    public static bool GetInternetState() => Device.IsOnline;

    /// <summary>Pixels as points, of which 160 make an inch on every screen.</summary>
    public static float Pixel2DP(float pixel) => pixel * PointsPerInch / Device.Dpi;

    public static float DP2Pixel(float dp) => Device.Dpi / PointsPerInch * dp;
}
