using Cardwise.Host;

namespace MainGame;

/// <summary>Follows one of the host's counters and keeps its latest sample.</summary>
public sealed class ProfilerRecorder(string counter, Func<string, long> read)
{
    public const string SystemMemory = "System Used Memory", GcMemory = "GC Reserved Memory";
    public const string DrawCalls = "Draw Calls Count", Vertices = "Vertices Count", Triangles = "Triangles Count";

    public long LastValue { get; private set; }

    /// <summary>Each graphic counts as one call. What the drawing library makes of it, the host cannot tell: that reads 0.</summary>
    public static long ReadHost(string counter) => counter switch
    {
        SystemMemory => Environment.WorkingSet,
        GcMemory => Math.Max(GC.GetGCMemoryInfo().TotalCommittedBytes, GC.GetTotalMemory(forceFullCollection: false)),
        DrawCalls => Engine.Current.DrawOrder.Items.Length,
        _ => 0,
    };

    public long Sample() => LastValue = read(counter);
}
