namespace ZendaFramework;

/// <summary>A step that is started and later says that it has finished.</summary>
public abstract class CommandNode
{
    private Action<CommandNode>? onComplete;

    /// <summary>The step after this one in a sequence.</summary>
    public CommandNode? nextCommand { get; set; }

    public void SetCommandNodeEventListener(Action<CommandNode>? c) => onComplete = c;

    public abstract void Start();

    protected void FinishCommand() => onComplete?.Invoke(this);
}
