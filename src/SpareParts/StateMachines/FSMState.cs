/*
 * Offers empty hooks, so a state overrides only what it needs; the entity is passed in with each
 * call.
 */
namespace ZendaFramework;

/// <summary>One way an entity behaves.</summary>
public abstract class FSMState<T>
{
    public virtual string stateName => GetType().Name;

    public virtual void Enter(T entity)
    {
    }

    public virtual void Execute(T entity, float dt)
    {
    }

    public virtual void Exit(T entity)
    {
    }

    public virtual void OnMsg(T entity, int key, params object?[] args)
    {
    }
}
