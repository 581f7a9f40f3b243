namespace ZendaFramework;

/// <summary>The same question on a sheet of its own look.</summary>
[UIInfoConfig(nameof(PublicConfirmDialog2Panel))]
public sealed class PublicConfirmDialog2Panel : PublicConfirmDialogPanel;
