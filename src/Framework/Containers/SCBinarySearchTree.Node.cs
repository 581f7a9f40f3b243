/*
 * Holds one element of the search tree with links both up and down.
 */
namespace ZendaFramework;

public sealed partial class SCBinarySearchTree<T>
{
    public sealed class Node(T data)
    {
        public T Data { get; } = data;

        /// <summary>
        /// Read from the element each time, so a score that changes inside the tree breaks its
        /// order.
        /// </summary>
        public float SortScore => Data.SortScore;

        public Node? Parent { get; internal set; }

        /// <summary>The smaller scores.</summary>
        public Node? LeftChild { get; internal set; }

        /// <summary>The equal and greater scores.</summary>
        public Node? RightChild { get; internal set; }

        public bool IsLeaf() => LeftChild == null && RightChild == null;
    }
}
