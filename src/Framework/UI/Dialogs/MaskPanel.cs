namespace ZendaFramework;

/// <summary>The shared dim below dialogs.</summary>
public sealed class MaskPanel : AbstractPanel;
