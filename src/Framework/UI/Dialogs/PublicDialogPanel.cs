using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Warns that time is running out: its button works only while some is left.</summary>
[UIInfoConfig(nameof(PublicDialogPanel))]
public sealed class PublicDialogPanel : AbstractPanel
{
    private const string UnitColor = "FFEA2E";

    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyText timeTxt = null!;
    [Bound] private readonly MyButton gotitBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    private float leftTime;

    public Action? gotCallback { get; set; }

    /// <param name="seconds">How many are left.</param>
    /// <param name="goOn">What the button does.</param>
    public static void Open(string title, string words, int seconds, Action goOn) =>
        UIMgr.S.OpenPanel<PublicDialogPanel>(panel => ((PublicDialogPanel)panel).gotCallback = goOn, title, words, seconds);

    protected override void OnPanelOpen(object?[]? args)
    {
        title.Value = ListHelper.TryGet(args, 0, "");
        leftTime = ListHelper.TryGet(args, 2, 0);
    }

    protected override void AddEvent()
    {
        OnClick(gotitBtn, GoOn);
        OnClick(closeBtn, Leave);
    }

    protected override void OnFixedStep()
    {
        if (leftTime <= 0) return;
        leftTime = Math.Max(0, leftTime - Clock.FixedStep);
        timeTxt.Value = DateHelper.FormatLeftTimeTwo((int)leftTime, UnitColor);
    }

    private void GoOn()
    {
        if (leftTime <= 0) return;
        gotCallback?.Invoke();
        Leave();
    }

    private void Leave() => CloseSelfPanel("Close", 0);
}
