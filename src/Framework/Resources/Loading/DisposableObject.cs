namespace ZendaFramework;

/// <summary>Lets go of what it holds once, however often it is disposed.</summary>
public abstract class DisposableObject : IDisposable
{
    private bool isDisposed;

    ~DisposableObject() => Dispose(disposing: false);

    public virtual void Dispose()
    {
        Dispose(disposing: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>For other objects. Not called when the collector comes first.</summary>
    protected virtual void DisposeGC()
    {
    }

    /// <summary>For what the collector does not know of.</summary>
    protected virtual void DisposeNGC()
    {
    }

    private void Dispose(bool disposing)
    {
        if (isDisposed) return;
        isDisposed = true;
        if (disposing) DisposeGC();
        DisposeNGC();
    }
}
