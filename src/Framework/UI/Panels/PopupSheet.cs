using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// The sheet of a popup. Only the uppermost one is seen, so that the player never faces two titles and two crosses; its panel
/// stays open meanwhile.
/// </summary>
public sealed class PopupSheet : Component
{
    private const float FadeSeconds = 0.12f;

    /// <summary>Nobody has read it sooner. One that comes back is known, and the popup above has taken its time to go.</summary>
    private const float ReadSeconds = 0.35f, KnownSeconds = 0.25f;

    private bool isCovered;
    private Tween? fade;
    private Tween? reading;

    /// <summary>The button on the sheet's corner. It is drawn over whatever hangs on the sheet.</summary>
    public Node? Corner { get; set; }

    /// <summary>The sheet comes into sight. A click that begins before it can be read was meant for what stood there, so it answers nothing.</summary>
    internal void Appear() => TakeTapsAfter(ReadSeconds);

    private void TakeTapsAfter(float seconds)
    {
        var group = Node.GetOrAdd<Group>();
        group.HearsPresses = false;
        reading?.Kill();
        reading = Tween.Delay(seconds, () => group.HearsPresses = true).SetUnscaled().BindTo(Node);
    }

    internal void SetCovered(bool covered)
    {
        if (covered == isCovered) return;
        isCovered = covered;
        if (!covered) TakeTapsAfter(KnownSeconds);
        var group = Node.GetOrAdd<Group>();
        fade?.Kill();
        fade = Tween.Float(group.Alpha, covered ? 0 : 1, FadeSeconds, alpha => group.Alpha = alpha).BindTo(Node);
    }

    protected override void OnStart()
    {
        if (Corner != null) Corner.SiblingIndex = Node.Children.Count - 1;
    }
}
