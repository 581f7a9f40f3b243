namespace ZendaFramework;

public enum eBinaryHeapBuildMode
{
    /// <summary>One by one: for a few elements that join many.</summary>
    kNLog = 1,

    /// <summary>All are appended and the heap is ordered once.</summary>
    kN = 2,
}
