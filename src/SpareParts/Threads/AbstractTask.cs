namespace ZendaFramework;

/// <summary>A task that is done at once and has no result, until a derived one says otherwise.</summary>
public abstract class AbstractTask : IThreadTask
{
    public virtual bool Execute() => true;

    public virtual void ProcessResult()
    {
    }
}
