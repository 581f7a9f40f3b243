/*
 * Receives the elements of a list one by one as Accept walks it.
 */
namespace ZendaFramework;

public interface IListVisitor<in T>
{
    void Visit(T data);
}
