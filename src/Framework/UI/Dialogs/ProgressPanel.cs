using Cardwise.Host;

namespace ZendaFramework.Startup;

/// <summary>
/// The base of a loading screen whose bar creeps to 99 % by itself and waits there for <see cref="SetProgress"/>. It has a
/// namespace of its own because games call their first screen the same.
/// </summary>
public abstract class LogoPanel : AbstractPanel
{
    private const int PercentAFrame = 2;
    private const int AlmostDone = 99;

    [Bound] private readonly Image fillImg = null!;
    [Bound] private readonly Text fillText = null!;

    private int percent;

    /// <summary>From 0 to 1.</summary>
    public void SetProgress(float value) => percent = Math.Clamp((int)(value * 100), 0, 100);

    protected override void OnFrame()
    {
        if (!hasOpen) return;
        if (percent < AlmostDone) percent = Math.Min(percent + PercentAFrame, AlmostDone);
        if (fillImg.FilledAmount == percent / 100f) return;
        fillImg.FilledAmount = percent / 100f;
        fillText.Value = FormattableString.Invariant($"{percent}%");
    }
}
