/*
 * Keeps the best element in slot 1, where best means the smallest or the largest score, depending
 * on the current mode. SiftUp and SiftDown restore the order after a change, and Place records
 * each new slot in the element's heapIndex. A caller that changes a score has to pass the
 * element's slot to RebuildAtIndex, as the heap does not notice the change itself.
 */
namespace ZendaFramework;

/// <summary>
/// A priority queue whose elements know their slot, so that one can be moved or removed without a search.
/// Slots count from 1; the children of slot i are 2i and 2i + 1.
/// </summary>
public sealed class BinaryHeap<T>
    where T : class, IBinaryHeapElement
{
    private const string NullRefused = "BinaryHeap Not Support Insert Null Object";

    private readonly List<T> slots;
    private eBinaryHeapSortMode mode;

    public BinaryHeap(int minSize, eBinaryHeapSortMode sortMode)
    {
        // The null fills slot 0, so that the parent of a slot is found at index / 2.
        slots = new List<T>(minSize + 1) { null! };
        mode = sortMode;
    }

    public BinaryHeap(IReadOnlyCollection<T> dataArray, eBinaryHeapSortMode sortMode)
        : this(0, sortMode) => Insert(dataArray, eBinaryHeapBuildMode.kN);

    public int Count => slots.Count - 1;

    public bool HasValue() => Count > 0;

    public T? Top() => GetElement(1);

    public T? GetElement(int index) => index >= 1 && index <= Count ? slots[index] : null;

    public void Clear() => slots.RemoveRange(1, Count);

    public void Insert(T element)
    {
        slots.Add(element ?? throw new ArgumentNullException(nameof(element), NullRefused));
        SiftUp(Count);
    }

    public void Insert(IReadOnlyCollection<T> dataArray, eBinaryHeapBuildMode buildMode)
    {
        // Checked before anything is added, so a refused collection leaves the heap as it was.
        if (dataArray is null || dataArray.Contains(null)) throw new ArgumentNullException(nameof(dataArray), NullRefused);
        if (buildMode == eBinaryHeapBuildMode.kNLog)
        {
            foreach (var element in dataArray) Insert(element);
            return;
        }
        slots.AddRange(dataArray);
        SortAsCurrentMode();
    }

    public T? Pop()
    {
        var top = Top();
        RemoveAt(1);
        return top;
    }

    public void RemoveAt(int index)
    {
        if (index < 1 || index > Count) return;
        var last = slots[^1];
        slots.RemoveAt(Count);
        if (index > Count) return;
        // The last element fills the gap. It may come from another branch and beat its new parent,
        // so it can have to move either way.
        Place(last, index);
        RebuildAtIndex(index);
    }

    /// <summary>Puts an element whose score changed back in order.</summary>
    public void RebuildAtIndex(int index)
    {
        if (index < 1 || index > Count) return;
        if (index > 1 && IsBetter(slots[index], slots[index / 2])) SiftUp(index);
        else SiftDown(index);
    }

    public void Sort(eBinaryHeapSortMode sortMode)
    {
        if (mode == sortMode) return;
        mode = sortMode;
        SortAsCurrentMode();
    }

    public void SortAsCurrentMode()
    {
        // Slots are recorded first, since the sifting does not place leaves that stay where they
        // are. With 7 elements the second loop then goes from slot 3 to slot 1, so both subtrees
        // are in order before their parent sinks.
        for (var i = 1; i <= Count; i++) slots[i].heapIndex = i;
        for (var i = Count / 2; i >= 1; i--) SiftDown(i);
    }

    /// <summary>
    /// With kMin and the scores 2, 5, 3, a new 1 in slot 4 moves 5 to slot 4 and 2 to slot 2, then
    /// lands in slot 1.
    /// </summary>
    private void SiftUp(int index)
    {
        var element = slots[index];
        for (; index > 1 && IsBetter(element, slots[index / 2]); index /= 2) Place(slots[index / 2], index);
        Place(element, index);
    }

    private void SiftDown(int index)
    {
        var element = slots[index];
        while (2 * index <= Count)
        {
            var child = 2 * index;
            if (child < Count && IsBetter(slots[child + 1], slots[child])) child++;
            if (!IsBetter(slots[child], element)) break;
            Place(slots[child], index);
            index = child;
        }
        Place(element, index);
    }

    private void Place(T element, int index)
    {
        slots[index] = element;
        element.heapIndex = index;
    }

    private bool IsBetter(T one, T other) =>
        mode == eBinaryHeapSortMode.kMin ? one.sortScore < other.sortScore : one.sortScore > other.sortScore;
}
