namespace ZendaFramework;

/// <summary>A cell that shows data of one kind.</summary>
public abstract class UListItemView<T> : IUListItemView
{
    public abstract void RefreshState(T t);

    /// <summary>For cells that show a state beside their data.</summary>
    public virtual void RefreshState<TState>(T t, TState s)
    {
    }
}
