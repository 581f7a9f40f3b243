namespace ZendaFramework;

/// <summary>The ordinary tip bubble.</summary>
[UIInfoConfig(nameof(GameTipPanel))]
public sealed class GameTipPanel : BaseTipPanel;
