using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// A bar that creeps to 99 % by itself and waits there for <see cref="SetProgress"/>. The game starts with a screen of its own,
/// the LogoPanel.
/// </summary>
public sealed class ProgressPanel : AbstractPanel
{
    private const int PercentAFrame = 2;
    private const int AlmostDone = 99;

    [Bound] private readonly ProgressBar fill = null!;
    [Bound("Fill/Label")] private readonly MyText fillText = null!;

    private int percent;

    /// <summary>From 0 to 1.</summary>
    public void SetProgress(float value) => percent = Math.Clamp((int)(value * 100), 0, 100);

    protected override void OnFrame()
    {
        if (!hasOpen) return;
        if (percent < AlmostDone) percent = Math.Min(percent + PercentAFrame, AlmostDone);
        if (fill.Value == percent / 100f) return;
        fill.Value = percent / 100f;
        fillText.Value = FormattableString.Invariant($"{percent}%");
    }
}
