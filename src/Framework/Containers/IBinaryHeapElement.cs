namespace ZendaFramework;

/// <summary>An element of a <see cref="BinaryHeap{T}"/>, which tells it its slot whenever it moves.</summary>
public interface IBinaryHeapElement
{
    float sortScore { get; }

    int heapIndex { set; }
}
