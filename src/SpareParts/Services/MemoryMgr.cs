/*
 * Measures memory along two separate paths. OnFrame refreshes a readout of sizes and resource
 * counts, while MonitorMemorySize compares two sizes with their limits in MB and works only when a
 * caller asks for it. The flags isOver and isHeapOver carry the last verdicts from one check to
 * the next.
 */
using System.Diagnostics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Shows what the program holds, and says in the log when that is more than it should be, once each time it goes over.
/// It frees nothing.
/// </summary>
[TBehaviourSingletonName("[App]/MemoryMgr")]
public sealed class MemoryMgr : TBehaviourSingleton<MemoryMgr>
{
    private const int MaxMemoryUse = 170;
    private const int MaxHeapMemoryUse = 50;
    private const float SecondsBetweenReadings = 1;

    private bool isOver;
    private bool isHeapOver;
    private Text? readout;
    private float nextReading;

    public void Init() => Log.i("InitMrmoryMgr");

    public static float ByteToM(long byteCount) => byteCount / 1048576f;

    public void MonitorMemorySize()
    {
        Check("memory", ByteToM(Environment.WorkingSet), MaxMemoryUse, ref isOver);
        // Passing false reads the heap without waiting for a collection, so garbage not yet
        // collected counts too.
        Check("heap", ByteToM(GC.GetTotalMemory(false)), MaxHeapMemoryUse, ref isHeapOver);
    }

    protected override void OnFrame()
    {
        // Unscaled time keeps the readings one second apart even when game time is slowed or
        // stopped.
        var now = Engine.Current.Clock.UnscaledTime;
        if (now < nextReading) return;
        nextReading = now + SecondsBetweenReadings;
        readout ??= ScreenReadout.Create(Node, Color.Black, TextVerticalAlign.Bottom);
        readout.Value = Describe();
    }

    private static string Describe()
    {
        using var process = Process.GetCurrentProcess();
        return FormattableString.Invariant($"""
            Reserved: {ByteToM(process.PrivateMemorySize64):F0}M, TotalAllocated:{ByteToM(process.WorkingSet64):F0}M
            Heap: {ByteToM(GC.GetGCMemoryInfo().TotalCommittedBytes):F0}M, HeadUsed:{ByteToM(GC.GetTotalMemory(false)):F0}M
            ResLoader:{ResLoader.activeResLoaderCount}, Res:{ResMgr.S.totalResCount}, AB:{AssetBundleRes.s_ActiveCount}
            """);
    }

    /// <summary>
    /// Logs only on the step over the limit: with a limit of 170, readings of 160, 180, 190, 150
    /// and 175 log at 180 and 175.
    /// </summary>
    private static void Check(string what, float used, int limit, ref bool wasOver)
    {
        var isOverNow = used > limit;
        if (isOverNow && !wasOver) HostLog.Error(FormattableString.Invariant($"{what}: {used:F0} of {limit} MB"));
        wasOver = isOverNow;
    }
}
