/*
 * Supplies the score that places an element in SCBinarySearchTree; it must not change there.
 */
namespace ZendaFramework;

public interface IBinarySearchTreeElement
{
    float SortScore { get; }
}
