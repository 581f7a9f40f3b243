/*
 * Shows the result of the last race with a countdown to the next. Opening settles once whether it
 * was won, which picks the content, scene and text, and then starts a timer that calls ShowTime.
 * ShowTime asks the race for the seconds left on each call and closes the panel when none remain;
 * closing stops the timer.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Tells how the last race ended and when the next one can begin, and goes when that time has come.</summary>
[UIInfoConfig(nameof(IslandRushCooldownPanel))]
public sealed class IslandRushCooldownPanel : IslandRushScreen
{
    [Bound] private readonly Node successContent = null!, failedContent = null!;
    [Bound] private readonly Image scene = null!;
    [Bound] private readonly MyText txtDesc = null!;
    [Bound("Sheet/TransTime/Label")] private readonly MyText txtTime = null!;
    [Bound] private readonly MyButton close = null!;

    private Tween? countdown;
    private bool hasWon;

    /// <param name="status">How the last race ended.</param>
    public static void Open(IslandRushActivityStatus status) => UIMgr.S.OpenPanel<IslandRushCooldownPanel>(status);

    /// <summary>
    /// Relies on hasWon, which is set when the panel opens; before that the text is the one for a
    /// loss.
    /// </summary>
    public string GetCooldownMessage() => (hasWon ? "" : "You failed the challenge. ") + "Next Island Rush will start in:";

    /// <summary>The popup leaves without a movement, so nobody has to wait.</summary>
    public static void PlayCloseAnimation(Action? onComplete) => onComplete?.Invoke();

    public void CheckCooldownFinished()
    {
        // Also true when no rest is under way, so the panel closes then too.
        if (Model.IsCooldownFinished()) CloseSelfPanel();
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Without an argument the current status decides. Anything but SuccessCooldown is shown as
        // a loss.
        hasWon = ListHelper.TryGet(args, 0, Model.GetActivityStatus()) == IslandRushActivityStatus.SuccessCooldown;
        (successContent.Active, failedContent.Active) = (hasWon, !hasWon);
        scene.SpriteName = hasWon ? "scene-rush-won" : "scene-rush-lost";
        // A loss has two texts: one for a run whose day was over, one for a failed level.
        txtDesc.Value = I18NMgr.GetCurStr(hasWon ? LanguageDefine.island_rush_win1 : Model.WasTooSlow() ? LanguageDefine.island_rush_late : LanguageDefine.island_rush_fail1);
        countdown = TweenHelper.AddTimer(-1, 1, ShowTime, Node);
    }

    protected override void AddEvent() => OnClick(close, CloseSelfPanel);

    protected override void OnClose()
    {
        base.OnClose();
        countdown?.Kill();
    }

    private void ShowTime()
    {
        // Asking for the status also ends a rest that is over, and the seconds are then 0.
        // Fractions are cut off, so 0.9 seconds left already closes the panel.
        var left = Race.GetActivityStatusInfo().remainingCooldownSeconds;
        if (left < 1) CloseSelfPanel();
        else txtTime.Value = DateHelper.FormatLeftTimeTwo(left);
    }
}
