using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A sheet to write to the makers of the game on.</summary>
[UIInfoConfig(nameof(FeedBackPanel))]
public sealed class FeedBackPanel : AbstractPanel
{
    private const float SaveRowRoom = 140;

    [Bound] private readonly Node bg = null!;
    [Bound("Content")] private readonly Node content = null!;
    [Bound] private readonly MyButton closeBtn = null!;
    [Bound] private readonly MyButton submitBtn = null!;
    [Bound("Content/InputField")] private readonly InputField comment = null!;
    [Bound("Content/EmailField")] private readonly InputField email = null!;
    [Bound("Content/StaysHere")] private readonly Node staysHere = null!;
    [Bound("Content/Save")] private readonly Toggle sendsSave = null!;
    [Bound("Content/Waiting")] private readonly Node waiting = null!;

    private int entryType;
    private bool isLeaving;
    private Sequence? slide;

    /// <param name="entryType">Where the player comes from: 1 a level he liked, 2 one he did not, 3 the settings.</param>
    public static void Open(int entryType) => UIMgr.S.OpenPanel<FeedBackPanel>(entryType);

    protected override void OnUIInit()
    {
        base.OnUIInit();
        comment.Changed += ShowSubmit;
        ShowSubmit("");
        // The built-in server has nobody who could answer.
        staysHere.Active = MirthNetHelper.remoteUrl == "";
        email.Node.Active = !staysHere.Active;
        // Only an account has a place for the save.
        sendsSave.Node.Active = OutsideServices.Login.IsLoggedIn;
        if (!sendsSave.Node.Active) content.Height -= SaveRowRoom;
    }

    protected override void AddEvent()
    {
        OnClick(submitBtn, () => Submit().Forget());
        OnClick(closeBtn, SlideOut);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        entryType = ListHelper.TryGet(args, 0, 0);
        content.AnchoredPosition = new Vector2(0, -bg.Height);
        slide = new Sequence();
        slide.Append(content.MoveAnchoredYTo(50, 0.35f).SetEase(Ease.OutCirc)).Append(content.MoveAnchoredYTo(0, 0.15f).SetEase(Ease.InCirc));
        slide.OnComplete(comment.Focus).BindTo(Node);
        var system = this.GetSystem<FeedBackSystem>();
        if (system.Unsent is not { } unsent) return;
        (comment.Value, email.Value) = (unsent.Content, unsent.Email);
        if (system.IsSending) Submit().Forget();
    }

    private void ShowSubmit(string text) => submitBtn.SetColor(text == "" ? "grey" : "green");

    /// <summary>
    /// The sheet only goes by itself when the words have arrived. A player who closes it sooner need not wait: they go on their way, and if
    /// they do not arrive, the next sheet holds them.
    /// </summary>
    private async Task Submit()
    {
        if (waiting.Active || isLeaving || comment.Value == "") return;
        ShowWaiting(isWaiting: true);
        var (system, level, withSave) = (this.GetSystem<FeedBackSystem>(), SaveDataMgr.S.GetData<LevelsData>().GetCurLevel(), sendsSave.IsOn);
        // The same words are the same message, which the server may have by now.
        var message = system.Unsent is { } last && last.Content == comment.Value && last.Email == email.Value
            ? last
            : new FeedBack(entryType, level, comment.Value, email.Value);
        var hasArrived = await system.SendFeedBack(message);
        if (IsAlive)
        {
            ShowWaiting(isWaiting: false);
            if (hasArrived && comment.Value == message.Content)
            {
                RegisterCloseAction(LetSettingsRest);
                SlideOut();
            }
        }
        if (!hasArrived) return;
        if (withSave) DataHelper.TryUpLoad().Forget();
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.feedback_submit_click, new()
        {
            ["Level_Num"] = level,
            ["Level_Language"] = I18NMgr.GetLanCode(WordHelper.GetConfigLanguage()),
        });
    }

    /// <summary>They have "Delete progress" where a slow second click on "Send" lands.</summary>
    private static void LetSettingsRest() =>
        UIMgr.S.FindPanel<SettingPanel>()?.Node.GetOrAdd<Group>().AsksSince = Engine.Current.Pointer.Time;

    private void ShowWaiting(bool isWaiting) => (waiting.Active, submitBtn.Node.Active) = (isWaiting, !isWaiting);

    private void SlideOut()
    {
        if (isLeaving) return;
        isLeaving = true;
        slide?.Kill();
        content.MoveAnchoredYTo(-bg.Height, 0.5f).SetEase(Ease.OutCirc).OnComplete(CloseSelfPanel);
    }
}
