/*
 * Hands out a walker over a collection, which keeps its own position.
 */
namespace ZendaFramework;

public interface Iteratable<T>
{
    Iterator<T> Iterator();
}
