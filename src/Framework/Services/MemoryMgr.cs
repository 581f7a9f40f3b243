using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Says in the log when the program uses more memory than it should, once each time it goes over. It frees nothing.</summary>
[TBehaviourSingletonName("[App]/MemoryMgr")]
public sealed class MemoryMgr : TBehaviourSingleton<MemoryMgr>
{
    private const int MaxMemoryUse = 170;
    private const int MaxHeapMemoryUse = 50;

    private bool isOver;
    private bool isHeapOver;

    public static float ByteToM(long byteCount) => byteCount / 1048576f;

    public void MonitorMemorySize()
    {
        Check("memory", ByteToM(Environment.WorkingSet), MaxMemoryUse, ref isOver);
        Check("heap", ByteToM(GC.GetTotalMemory(false)), MaxHeapMemoryUse, ref isHeapOver);
    }

    private static void Check(string what, float used, int limit, ref bool wasOver)
    {
        var isOverNow = used > limit;
        if (isOverNow && !wasOver) HostLog.Error(FormattableString.Invariant($"{what}: {used:F0} of {limit} MB"));
        wasOver = isOverNow;
    }
}
