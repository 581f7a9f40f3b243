namespace ZendaFramework;

/// <summary>Work that takes several frames.</summary>
public interface IEnumeratorTask
{
    /// <summary>Begins the work; <paramref name="finishCallback"/> is called once when it has ended, however it went.</summary>
    Task StartIEnumeratorTask(Action finishCallback);
}
