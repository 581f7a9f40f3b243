/*
 * Counts holders: each AddRef is paired with a later SubRef.
 */
namespace ZendaFramework;

public interface IRefCounter
{
    int refCount { get; }

    void AddRef();

    void SubRef();
}
