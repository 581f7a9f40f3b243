/*
 * Chains nodes from HeadNode and stores neither a tail nor a count, so the end is found by walking
 * each time. Insertions and removals work by relinking nodes, and an empty list is just a null
 * head. Remove joins Query and RemoveAt, while both forms of Accept end in one loop.
 */
namespace ZendaFramework;

/// <summary>A singly linked list. Work at its head takes constant time, everything else walks.</summary>
public sealed class SCLinkedList<T> : ISCList<T>, Iteratable<T>
{
    public ListNode<T>? HeadNode { get; private set; }

    public ListNode<T>? TailNode
    {
        get
        {
            var node = HeadNode;
            while (node?.Next != null) node = node.Next;
            return node;
        }
    }

    public T? HeadData => HeadNode is { } head ? head.Data : default;

    public T? TailData => TailNode is { } tail ? tail.Data : default;

    public bool IsEmpty => HeadNode == null;

    public void InsertHead(T data) => HeadNode = new ListNode<T>(data, HeadNode);

    /// <summary>
    /// Each call walks the whole list, so filling a long list this way takes quadratic time.
    /// </summary>
    public void InsertTail(T data)
    {
        if (TailNode is { } tail) tail.Next = new ListNode<T>(data);
        else InsertHead(data);
    }

    public void RemoveHead() => HeadNode = HeadNode?.Next;

    /// <summary>An index below 0 means the first element; one past the end removes nothing and gives false.</summary>
    public bool RemoveAt(int index)
    {
        if (IsEmpty) return false;
        if (index <= 0)
        {
            RemoveHead();
            return true;
        }

        var before = HeadNode;
        // Stops at the node before the one to remove. In a, b, c, index 2 steps once to b and
        // unlinks c; index 3 stops at c, which has no next, and gives false.
        for (; index > 1 && before != null; index--) before = before.Next;
        if (before?.Next == null) return false;
        before.Next = before.Next.Next;
        return true;
    }

    /// <summary>Removes the first equal element.</summary>
    public bool Remove(T data) => Query(data) is >= 0 and var index && RemoveAt(index);

    /// <summary>The position of the first equal element, or -1.</summary>
    public int Query(T data)
    {
        var index = 0;
        for (var node = HeadNode; node != null; node = node.Next, index++)
            if (EqualityComparer<T>.Default.Equals(node.Data, data)) return index;
        return -1;
    }

    public void Accept(IListVisitor<T> visitor) => Accept(visitor.Visit);

    public void Accept(ListVisitorDelegate<T> visitor)
    {
        for (var node = HeadNode; node != null; node = node.Next) visitor(node.Data);
    }

    public Iterator<T> Iterator() => new LinkedListIterator(HeadNode);

    private sealed class LinkedListIterator(ListNode<T>? head) : Iterator<T>
    {
        /// <summary>
        /// Starts on an extra node in front of the head, so that the first Next steps onto the head
        /// and an empty list has no next at once.
        /// </summary>
        private ListNode<T> current = new(default!, head);

        public bool HasNext => current.Next != null;

        public T Next => (current = current.Next!).Data;
    }
}
