namespace ZendaFramework;

/// <summary>A panel that a script drives. It leaves out the usual set-up, listeners included.</summary>
public abstract class ScriptBoundPanel : AbstractPanel
{
    public string scriptName { get; set; } = "";

    public virtual void InitScriptBind()
    {
    }

    protected override void OnUIInit()
    {
    }
}
