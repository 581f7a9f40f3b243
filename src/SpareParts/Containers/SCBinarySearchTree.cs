/*
 * Keeps elements in nodes, smaller scores to the left and equal or greater ones to the right, so
 * that a walk from left to right gives them sorted. Insert and Remove change links through Hang
 * alone, which keeps parent, child and Root in step. Find goes down by score but decides by
 * Equals, so equal elements must have equal scores to be found. Accept reads the elements from the
 * same iterator that callers can get.
 */
namespace ZendaFramework;

/// <summary>A search tree ordered by the elements' scores. It is not balanced.</summary>
public sealed partial class SCBinarySearchTree<T> : Iteratable<T>
    where T : class, IBinarySearchTreeElement
{
    private const string NullRefused = "BinarySearchTree Not Support Insert Null Object";

    public delegate void DataVisitor(T data);

    public Node? Root { get; private set; }

    public void Insert(T data)
    {
        var node = new Node(data ?? throw new ArgumentNullException(nameof(data), NullRefused));
        var parent = Root;
        while (parent != null)
        {
            var next = node.SortScore < parent.SortScore ? parent.LeftChild : parent.RightChild;
            if (next == null) break;
            parent = next;
        }

        if (parent == null) Hang(node, null, eNodeType.kRoot);
        else Hang(node, parent, node.SortScore < parent.SortScore ? eNodeType.kLeft : eNodeType.kRight);
    }

    public void Insert(T[] dataArray)
    {
        ArgumentNullException.ThrowIfNull(dataArray);
        foreach (var data in dataArray) Insert(data);
    }

    /// <summary>The node that holds an equal element, below the given one.</summary>
    public static Node? Find(Node? head, T? data)
    {
        if (data == null) return null;
        while (head != null && !head.Data.Equals(data)) head = data.SortScore < head.SortScore ? head.LeftChild : head.RightChild;
        return head;
    }

    /// <summary>False when no element is equal.</summary>
    public bool Remove(T? data)
    {
        if (Find(Root, data) is not { } node)
        {
            if (data != null) Log.i("Not Find DeleteNode");
            return false;
        }
        // Without a right side, the left child moves up as it is; for a leaf that is null, which
        // empties the place.
        if (node.RightChild == null)
        {
            Replace(node, node.LeftChild);
            return true;
        }

        // The right side moves up, and the left side goes below its smallest node, as all its
        // scores are lower. With 5, 3, 8, 7 inserted, removing 5 makes 8 the root and hangs 3 to
        // the left of 7.
        Replace(node, node.RightChild);
        Hang(node.LeftChild, GetMinNode(node.RightChild), eNodeType.kLeft);
        return true;
    }

    public static Node GetMinNode(Node head)
    {
        while (head.LeftChild != null) head = head.LeftChild;
        return head;
    }

    /// <summary>Visits every element, the smallest score first.</summary>
    public void Accept(DataVisitor visitor)
    {
        for (var iterator = Iterator(); iterator.HasNext;) visitor(iterator.Next!);
    }

    public Iterator<T> Iterator() => new BinarySearchTreeIterator(Root);

    private void Replace(Node node, Node? other) => Hang(other, node.Parent, node.NodeType);

    private void Hang(Node? node, Node? parent, eNodeType place)
    {
        node?.SetParent(parent, place);
        if (parent == null) Root = node;
        else if (place == eNodeType.kLeft) parent.LeftChild = node;
        else parent.RightChild = node;
    }

    private sealed class BinarySearchTreeIterator(Node? current) : Iterator<T>
    {
        /// <summary>
        /// Nodes whose left side has been entered but which have not been given yet. For 5, 3, 8
        /// the first Next pushes 5 and 3 and gives 3, the second gives 5 and turns to 8.
        /// </summary>
        private readonly SCStack<Node> above = new();

        public bool HasNext => current != null || !above.IsEmpty;

        public T? Next
        {
            get
            {
                for (; current != null; current = current.LeftChild) above.Push(current);
                if (above.Pop() is not { } node) return null;
                current = node.RightChild;
                return node.Data;
            }
        }
    }
}
