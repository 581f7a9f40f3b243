namespace ZendaFramework;

/// <summary>Last in, first out. An empty stack gives the default value.</summary>
public sealed class SCStack<T>
{
    private readonly SCLinkedList<T> list = new();

    public bool IsEmpty => list.IsEmpty;

    public void Push(T data) => list.InsertHead(data);

    public T? Top() => list.HeadData;

    public T? Pop()
    {
        var top = Top();
        list.RemoveHead();
        return top;
    }
}
