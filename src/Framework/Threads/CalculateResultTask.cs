namespace ZendaFramework;

/// <summary>Work whose result is handled on the thread that asked for it.</summary>
public abstract class CalculateResultTask(IThreadHandler sourceThread) : IThreadTask
{
    public abstract bool Execute();

    protected abstract void ProcessResult();

    protected void SendResult() => sourceThread.PostAction(ProcessResult);
}
