/*
 * Shows a progress bar with a percentage and a car that moves along it. SetFillValue only starts a
 * tween on the bar; ShowProgress then reads the bar's current value at each fixed step, so number
 * and car follow the movement and not the target.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The first screen: shows how far the start has come.</summary>
[UIInfoConfig(nameof(LogoPanel))]
public sealed class LogoPanel : AbstractPanel
{
    private const float SliderWidth = 886;

    [Bound("SafeArea/Fill")] private readonly ProgressBar fill = null!;
    [Bound] private readonly Node fillCar = null!;
    [Bound] private readonly MyText fillValue = null!, title = null!;
    [Bound] private readonly Animator feiji = null!;

    private Tween? filling;

    /// <param name="time">Seconds; 0 for a short time by chance.</param>
    public void SetFillValue(float value, float time)
    {
        // Ends the tween still running, or two would drive the same bar.
        filling?.Kill();
        filling = fill.ValueTo(value, time > 0 ? time : RandomHelper.Range(0.1f, 0.3f));
    }

    public void SetTitle(string text) => title.Value = text;

    public void PlayPlaneAni() => feiji.Play("Play");

    protected override void OnUIInit()
    {
        base.OnUIInit();
        fill.Value = 0;
        ShowProgress();
    }

    protected override void OnFixedStep() => ShowProgress();

    private void ShowProgress()
    {
        var percent = (int)MathF.Round(fill.Value * 100);
        fillValue.Value = percent.ToString(CultureInfo.InvariantCulture) + "%";
        // Measured from the middle of the bar: 0 gives -443, 0.4 gives -88.6 and 1 gives 443. Y
        // stays as it was laid out.
        fillCar.AnchoredPosition = fillCar.AnchoredPosition with { X = SliderWidth * (fill.Value - 0.5f) };
    }
}
