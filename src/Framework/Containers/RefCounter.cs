namespace ZendaFramework;

/// <summary>Counts its holders and lets go of what it has when the last one leaves. Main thread only.</summary>
public abstract class RefCounter : IRefCounter
{
    public int refCount { get; private set; }

    public virtual void AddRef() => refCount++;

    public virtual void SubRef()
    {
        if (--refCount == 0) OnZeroRef();
    }

    protected virtual void OnZeroRef()
    {
    }
}
