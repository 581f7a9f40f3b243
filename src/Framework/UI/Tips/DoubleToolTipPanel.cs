namespace ZendaFramework;

/// <summary>The tip bubble that explains doubled rewards.</summary>
[UIInfoConfig(nameof(DoubleToolTipPanel))]
public sealed class DoubleToolTipPanel : BaseTipPanel;
