namespace ZendaFramework;

/// <summary>Work for a thread's loop.</summary>
public interface IThreadTask
{
    /// <summary>True when the work is done; false to be called again in the next pass.</summary>
    bool Execute();

    /// <summary>Called on the thread that asked for the work, once the result was sent there.</summary>
    void ProcessResult();
}
