/*
 * Exercises the heap in each sort mode: builds it from 20 random elements, inserts one more, then
 * changes that element's score and has the heap place it again. Success lines appear only when the
 * heap finds the element at its heapIndex, so a missing line is the sign of failure.
 */
namespace ZendaFramework;

public sealed class BinaryHeapTest : BaseTestUnit
{
    private const int Count = 20;

    public override void StartTest()
    {
        WriteBegin("BinaryHeap");
        foreach (var mode in Enum.GetValues<eBinaryHeapSortMode>())
        {
            var heap = new BinaryHeap<Element>([.. Enumerable.Range(0, Count).Select(_ => new Element())], mode);
            var added = new Element();
            heap.Insert(added);
            var oldIndex = added.heapIndex;
            if (heap.GetElement(oldIndex) == added) Log.i("## Success: Find Old Element In Index");

            added.sortScore = Element.DrawScore();
            // The score must change first, since the rebuild starts from the element's current
            // index.
            added.RebuildHeap(heap);
            if (heap.GetElement(added.heapIndex) == added) Log.i("## Success: Find New Element In Index");
            Log.i($"## InserTest: OldIndex:{oldIndex}, newIndex:{added.heapIndex}");
        }
    }

    private sealed class Element : IBinaryHeapElement
    {
        public float sortScore { get; set; } = DrawScore();

        public int heapIndex { get; set; }

        public static float DrawScore() => RandomHelper.Range(0, 1000);

        public void RebuildHeap<T>(BinaryHeap<T> heap) where T : class, IBinaryHeapElement => heap.RebuildAtIndex(heapIndex);
    }
}
