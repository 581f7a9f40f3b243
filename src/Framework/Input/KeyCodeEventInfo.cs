namespace ZendaFramework;

/// <summary>The parameter of <see cref="EngineEventID.BackKeyDown"/>: whoever handles the back action says so here.</summary>
public sealed class KeyCodeEventInfo
{
    private bool isProcessed;

    public void Process() => isProcessed = true;

    public bool IsProcess() => isProcessed;

    public void Reset() => isProcessed = false;
}
