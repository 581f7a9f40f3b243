namespace ZendaFramework;

/// <summary>Runs work that takes several frames, each in its turn.</summary>
public interface IEnumeratorTaskMgr
{
    void PostIEnumeratorTask(IEnumeratorTask task);
}
