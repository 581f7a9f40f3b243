namespace Cardwise.Host;

/// <summary>
/// What levels and screens that are over leave behind. The runtime finds it beside the game, but hands little of it back to the system:
/// after an evening the program would hold a quarter more than it needs.
/// </summary>
public static class UnusedMemory
{
    /// <summary>About what one level leaves.</summary>
    private const long Worthwhile = 32L << 20;

    private static long allocated;

    /// <summary>Takes as long as two or three frames, so it is for moments in which the player has left the game alone.</summary>
    public static void GiveBack()
    {
        var now = GC.GetTotalAllocatedBytes();
        if (now - allocated < Worthwhile) return;
        allocated = now;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }
}
