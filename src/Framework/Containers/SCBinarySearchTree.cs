/*
 * Insert walks down from the root by score and hangs each element on as a new leaf. Find takes the
 * same path, and Remove relinks the subtrees around the node it finds. Elements that arrive in
 * ascending order form a chain, and a search then passes them one by one.
 */
namespace ZendaFramework;

/// <summary>A search tree ordered by the elements' scores. It is not balanced.</summary>
public sealed partial class SCBinarySearchTree<T> : Iteratable<T>
    where T : class, IBinarySearchTreeElement
{
    private const string NullRefused = "BinarySearchTree Not Support Insert Null Object";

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

        node.Parent = parent;
        if (parent == null) Root = node;
        else if (node.SortScore < parent.SortScore) parent.LeftChild = node;
        else parent.RightChild = node;
    }

    public void Insert(T[] dataArray)
    {
        ArgumentNullException.ThrowIfNull(dataArray);
        foreach (var data in dataArray) Insert(data);
    }

    /// <summary>The node that holds an equal element, below the given one.</summary>
    public static Node? Find(Node? head, T? data)
    {
        // The score picks the way but only Equals decides a match, so the search goes on to the
        // right past other elements of the same score.
        if (data == null) return null;
        while (head != null && !head.Data.Equals(data)) head = data.SortScore < head.SortScore ? head.LeftChild : head.RightChild;
        return head;
    }

    /// <summary>False when no element is equal.</summary>
    public bool Remove(T? data)
    {
        if (Find(Root, data) is not { } node) return false;
        if (node.RightChild == null)
        {
            Replace(node, node.LeftChild);
            return true;
        }

        // The right subtree moves up, and the left one hangs below its smallest node, as all
        // scores on the left are lower. Removing 5 with children 3 and 8, where 8 has the left
        // child 6, puts 8 in its place and 3 under 6.
        Replace(node, node.RightChild);
        if (node.LeftChild == null) return true;
        var smallest = GetMinNode(node.RightChild);
        smallest.LeftChild = node.LeftChild;
        node.LeftChild.Parent = smallest;
        return true;
    }

    public static Node GetMinNode(Node head)
    {
        while (head.LeftChild != null) head = head.LeftChild;
        return head;
    }

    /// <summary>Visits every element, the smallest score first.</summary>
    public void Accept(Action<T> visitor)
    {
        for (var iterator = Iterator(); iterator.HasNext;) visitor(iterator.Next!);
    }

    public Iterator<T> Iterator() => new BinarySearchTreeIterator(Root);

    /// <summary>
    /// Changes only the links between the parent and the replacement. The node keeps its own child
    /// links, which Remove still reads afterwards.
    /// </summary>
    private void Replace(Node node, Node? other)
    {
        if (other != null) other.Parent = node.Parent;
        if (node.Parent == null) Root = other;
        else if (node.Parent.LeftChild == node) node.Parent.LeftChild = other;
        else node.Parent.RightChild = other;
    }

    private sealed class BinarySearchTreeIterator(Node? current) : Iterator<T>
    {
        /// <summary>
        /// Nodes whose left side is being visited; each is returned before its own right side.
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
