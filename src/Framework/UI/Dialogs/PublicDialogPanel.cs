/*
 * Shows a countdown with a button that works only while at least one second is left. Open passes
 * the words and the clock by position, but sets the button's action directly on the panel. OnFrame
 * reads the clock anew to write the time and colour the button, and GoOn reads it once more at the
 * press.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Warns that time is running out: its button works only while some is left.</summary>
[UIInfoConfig(nameof(PublicDialogPanel))]
public sealed class PublicDialogPanel : AbstractPanel
{
    private const string UnitColor = "FFEA2E";

    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyText des = null!, timeTxt = null!;
    [Bound] private readonly MyButton gotitBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    private Func<int> secondsLeft = null!;

    public Action? gotCallback { get; set; }

    /// <param name="secondsLeft">Reads the clock that ends it.</param>
    /// <param name="goOn">What the button does.</param>
    public static void Open(string title, string words, Func<int> secondsLeft, Action goOn) =>
        UIMgr.S.OpenPanel<PublicDialogPanel>(panel => ((PublicDialogPanel)panel).gotCallback = goOn, title, words, secondsLeft);

    protected override void OnPanelOpen(object?[]? args)
    {
        title.Value = ListHelper.TryGet(args, 0, "");
        des.Value = ListHelper.TryGet(args, 1, "");
        // Without a clock the time counts as run out, and OnFrame still has something to call.
        secondsLeft = ListHelper.TryGet<Func<int>>(args, 2) ?? (() => 0);
    }

    protected override void AddEvent()
    {
        OnClick(gotitBtn, GoOn);
        OnClick(closeBtn, Leave);
    }

    protected override void OnFrame()
    {
        // A clock that has passed its end may give a negative number, which is shown as 0.
        timeTxt.Value = DateHelper.FormatLeftTimeTwo(Math.Max(0, secondsLeft()), UnitColor);
        gotitBtn.SetColor(secondsLeft() < 1 ? "grey" : "green");
    }

    private void GoOn()
    {
        // Grey is only a colour and the click still arrives here, so this check is what stops a
        // late press.
        if (secondsLeft() < 1) return;
        gotCallback?.Invoke();
        Leave();
    }

    private void Leave() => CloseSelfPanel("Close", 0);
}
