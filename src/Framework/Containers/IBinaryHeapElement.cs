namespace ZendaFramework;

/// <summary>An element of a <see cref="BinaryHeap{T}"/>, which tells it its slot whenever it moves.</summary>
public interface IBinaryHeapElement
{
    float sortScore { get; }

    int heapIndex { set; }

    /// <summary>Finds its place in the heap again after its score has changed.</summary>
    void RebuildHeap<T>(BinaryHeap<T> heap) where T : class, IBinaryHeapElement;
}
