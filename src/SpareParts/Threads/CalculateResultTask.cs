namespace ZendaFramework;

/// <summary>Work whose result is handled on the thread that asked for it.</summary>
public abstract class CalculateResultTask(IThreadHandler? sourceThread) : AbstractTask
{
    protected void SendResult() => sourceThread?.PostTask(new ResultTask(this));
}
