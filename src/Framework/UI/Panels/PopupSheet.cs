using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// The sheet of a popup. Only the uppermost one is seen, so that the player never faces two titles and two crosses; its panel
/// stays open meanwhile.
/// </summary>
public sealed class PopupSheet : Component
{
    private const float FadeSeconds = 0.12f;

    private bool isCovered;
    private Tween? fade;

    /// <summary>The button on the sheet's corner. It is drawn over whatever hangs on the sheet.</summary>
    public Node? Corner { get; set; }

    internal void SetCovered(bool covered)
    {
        if (covered == isCovered) return;
        isCovered = covered;
        var group = Node.GetOrAdd<Group>();
        fade?.Kill();
        fade = Tween.Float(group.Alpha, covered ? 0 : 1, FadeSeconds, alpha => group.Alpha = alpha).BindTo(Node);
    }

    protected override void OnStart()
    {
        if (Corner != null) Corner.SiblingIndex = Node.Children.Count - 1;
    }
}
