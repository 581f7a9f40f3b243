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
    [Bound("Content/Save")] private readonly Toggle sendsSave = null!;

    private int entryType;
    private bool isBusy;
    private Sequence? slide;

    /// <param name="entryType">Where the player comes from: 1 a level he liked, 2 one he did not, 3 the settings.</param>
    public static void Open(int entryType) => UIMgr.S.OpenPanel<FeedBackPanel>(entryType);

    protected override void OnUIInit()
    {
        base.OnUIInit();
        comment.Changed += ShowSubmit;
        ShowSubmit("");
        // Only an account has a place for the save.
        sendsSave.Node.Active = OutsideServices.Login.IsLoggedIn;
        if (!sendsSave.Node.Active) content.Height -= SaveRowRoom;
    }

    protected override void AddEvent()
    {
        OnClick(submitBtn, () => Submit().Forget());
        OnClick(closeBtn, () =>
        {
            if (!isBusy) SlideOut();
        });
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        entryType = ListHelper.TryGet(args, 0, 0);
        content.AnchoredPosition = new Vector2(0, -bg.Height);
        slide = new Sequence();
        slide.Append(content.MoveAnchoredYTo(50, 0.35f).SetEase(Ease.OutCirc)).Append(content.MoveAnchoredYTo(0, 0.15f).SetEase(Ease.InCirc));
        slide.OnComplete(comment.Focus).BindTo(Node);
    }

    private void ShowSubmit(string text) => submitBtn.SetColor(text == "" ? "grey" : "green");

    /// <summary>Nothing the player wrote is lost: the sheet only goes when the words have arrived.</summary>
    private async Task Submit()
    {
        if (isBusy || comment.Value == "") return;
        isBusy = true;
        var level = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        var hasArrived = await this.GetSystem<FeedBackSystem>().SendFeedBack(new(entryType, level, comment.Value, email.Value));
        if (!IsAlive) return;
        new DialogTxt(I18NMgr.GetCurStr(hasArrived ? FeedBackSystem.Thanks : LanguageDefine.DailyChallenge_Des1)).Send();
        if (!hasArrived)
        {
            isBusy = false;
            return;
        }
        SlideOut();
        if (sendsSave.IsOn) DataHelper.TryUpLoad().Forget();
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.feedback_submit_click, new()
        {
            ["Level_Num"] = level,
            ["Level_Language"] = I18NMgr.GetLanCode(WordHelper.GetConfigLanguage()),
        });
    }

    private void SlideOut()
    {
        isBusy = true;
        slide?.Kill();
        content.MoveAnchoredYTo(-bg.Height, 0.5f).SetEase(Ease.OutCirc).OnComplete(CloseSelfPanel);
    }
}
