/*
 * Compares a heap, a search tree and a linked list with plain lists that undergo the same steps.
 * Values are drawn from small ranges, so duplicates are frequent and ties get tested. Element
 * serves both heap and tree: it carries the score they sort by and the heapIndex that the heap
 * keeps up to date.
 */
namespace ZendaFramework.Tests;

/// <summary>Each container does random work beside a plain list that does the same the slow way.</summary>
public class ContainerTests
{
    /// <summary>
    /// The fixed seed, with a fresh test object for each case, makes a failing run repeatable.
    /// </summary>
    private readonly Random random = new(1);

    [Theory]
    [InlineData(eBinaryHeapSortMode.kMin, 1)]
    [InlineData(eBinaryHeapSortMode.kMax, -1)]
    public void Heap(eBinaryHeapSortMode mode, int sign)
    {
        var heap = new BinaryHeap<Element>(0, mode);
        var expected = new List<Element>();
        for (var step = 0; step < 2000; step++)
        {
            if (random.Next(3) > 0) Add(new Element(random.Next(50)));
            else if (random.Next(2) == 0) TakeTop();
            else if (expected.Count > 0) Change(expected[random.Next(expected.Count)]);
            // Slots count from 1, and heapIndex must name the element's slot, because RemoveAt and
            // RebuildAtIndex are given that number.
            for (var slot = 1; slot <= heap.Count; slot++) Assert.Equal(slot, heap.GetElement(slot)!.heapIndex);
        }
        while (expected.Count > 0) TakeTop();
        Assert.Null(heap.Pop());

        void Add(Element element)
        {
            heap.Insert(element);
            expected.Add(element);
        }

        void TakeTop()
        {
            if (heap.Pop() is not { } top) return;
            // For a max heap the sign turns 7 and 40 into -7 and -40, so the least is the expected
            // top. Scores are compared, not elements, since ties may leave in either order.
            Assert.Equal(expected.Min(element => sign * element.Score), sign * top.Score);
            expected.Remove(top);
        }

        void Change(Element element)
        {
            if (random.Next(2) == 0)
            {
                heap.RemoveAt(element.heapIndex);
                expected.Remove(element);
                return;
            }
            // The score has to change first, since the rebuild sorts by the new value.
            element.Score = random.Next(50);
            element.RebuildHeap(heap);
        }
    }

    [Theory]
    [InlineData(eBinaryHeapBuildMode.kN)]
    [InlineData(eBinaryHeapBuildMode.kNLog)]
    public void Many_join_a_heap_at_once(eBinaryHeapBuildMode mode)
    {
        var all = Enumerable.Range(0, 100).Select(_ => new Element(random.Next(50))).ToArray();
        var heap = new BinaryHeap<Element>(all[..30], eBinaryHeapSortMode.kMin);
        // Seventy elements join the thirty already there in one call; both build modes must leave
        // correct indices and order.
        heap.Insert(all[30..], mode);

        Assert.All(all, element => Assert.Same(element, heap.GetElement(element.heapIndex)));
        // ToArray runs the query once, with one Pop per element, and the scores must come out
        // ascending.
        Assert.Equal(all.Select(element => element.Score).Order(), all.Select(_ => heap.Pop()!.Score).ToArray());
    }

    [Fact]
    public void Search_tree()
    {
        var tree = new SCBinarySearchTree<Element>();
        var expected = new List<Element>();
        for (var step = 0; step < 2000; step++)
        {
            if (random.Next(5) < 3 || expected.Count == 0)
            {
                expected.Add(new Element(random.Next(50)));
                tree.Insert(expected[^1]);
                continue;
            }
            var removed = expected[random.Next(expected.Count)];
            expected.Remove(removed);
            Assert.True(tree.Remove(removed));
            // Removal goes by the element, not its score: the second attempt fails even while
            // another of equal score remains.
            Assert.False(tree.Remove(removed));
        }

        var visited = new List<Element>();
        tree.Accept(visited.Add);
        // OrderBy is stable, so elements of equal score must be visited in the order of insertion.
        Assert.Equal(expected.OrderBy(element => element.Score), visited);
    }

    [Fact]
    public void Linked_list()
    {
        var list = new SCLinkedList<int>();
        var expected = new List<int>();
        for (var step = 0; step < 2000; step++)
        {
            // Serves as content or as position: with 5 entries, RemoveAt(5) must return false, and
            // Query gives -1 for an absent value, as IndexOf does.
            var value = random.Next(20);
            switch (random.Next(5))
            {
                case 0:
                    list.InsertHead(value);
                    expected.Insert(0, value);
                    break;
                case 1:
                    list.InsertTail(value);
                    expected.Add(value);
                    break;
                case 2:
                    Assert.Equal(expected.Remove(value), list.Remove(value));
                    break;
                case 3:
                    Assert.Equal(value < expected.Count, list.RemoveAt(value));
                    if (value < expected.Count) expected.RemoveAt(value);
                    break;
                default:
                    Assert.Equal(expected.IndexOf(value), list.Query(value));
                    break;
            }

            var visited = new List<int>();
            // Reading Next moves the iterator on, so it is read once per HasNext.
            for (var iterator = list.Iterator(); iterator.HasNext;) visited.Add(iterator.Next);
            Assert.Equal(expected, visited);
        }
    }

    private sealed class Element(float score) : IBinaryHeapElement, IBinarySearchTreeElement
    {
        public float Score { get; set; } = score;

        public float sortScore => Score;

        public float SortScore => Score;

        public int heapIndex { get; set; }

        public void RebuildHeap<T>(BinaryHeap<T> heap) where T : class, IBinaryHeapElement => heap.RebuildAtIndex(heapIndex);
    }
}
