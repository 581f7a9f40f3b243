namespace ZendaFramework;

/// <summary>Carries a finished task to the thread that handles its result.</summary>
public sealed class ResultTask(IThreadTask? task) : AbstractTask
{
    public override bool Execute()
    {
        task?.ProcessResult();
        return true;
    }
}
