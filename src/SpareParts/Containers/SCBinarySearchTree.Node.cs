/*
 * Holds one element of the tree and its links to parent and children, along with the side on which
 * it hangs.
 */
namespace ZendaFramework;

public sealed partial class SCBinarySearchTree<T>
{
    /// <summary>Where a node hangs from its parent.</summary>
    public enum eNodeType
    {
        kLeft = 0,
        kRight = 1,
        kRoot = 2,
    }

    public sealed class Node(T data)
    {
        public T Data { get; } = data;

        public float SortScore => Data.SortScore;

        public Node? Parent { get; private set; }

        public eNodeType NodeType { get; private set; }

        /// <summary>The smaller scores.</summary>
        public Node? LeftChild { get; internal set; }

        /// <summary>The equal and greater scores.</summary>
        public Node? RightChild { get; internal set; }

        public bool IsLeaf() => LeftChild == null && RightChild == null;

        /// <summary>
        /// Changes this node's side of the link only. The parent's child, or Root, has to be set
        /// with it, as Hang does.
        /// </summary>
        public void SetParent(Node? parent, eNodeType nodeType) => (Parent, NodeType) = (parent, nodeType);
    }
}
