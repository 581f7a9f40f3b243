namespace ZendaFramework;

/// <summary>The same question on a sheet of its own look.</summary>
[UIInfoConfig(nameof(PublicConfirmDialog2Panel))]
public sealed class PublicConfirmDialog2Panel : PublicConfirmDialogPanel
{
    /// <inheritdoc cref="PublicConfirmDialogPanel.Open"/>
    public static new void Open(string title, string words, Action<bool>? answer = null, PanelType band = PanelType.Auto) =>
        UIMgr.S.OpenPanel<PublicConfirmDialog2Panel>(band, null, title, words, answer);
}
