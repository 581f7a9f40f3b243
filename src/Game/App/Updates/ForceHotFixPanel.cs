using ZendaFramework;

namespace MainGame;

/// <summary>New levels must be loaded: the only way on is to start the game anew.</summary>
[UIInfoConfig(nameof(ForceHotFixPanel))]
public sealed class ForceHotFixPanel : AbstractPanel
{
    [Bound] private readonly MyButton btn = null!;

    protected override void AddEvent() => OnClick(btn, AppRestartTool.ResartApp);
}
