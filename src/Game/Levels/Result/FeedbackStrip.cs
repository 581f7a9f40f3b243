/*
 * Takes a like or a dislike and then offers a button for a written message. The two answer buttons
 * give way to tellBtn, which opens the feedback panel with the stored answer. Result must be set
 * before the first click, because each report reads the level from it.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Asks how the level was. Who has answered may write a few words.</summary>
public sealed class FeedbackStrip : MyBehaviour
{
    private const int Liked = 1;
    private const int Disliked = 2;

    [Bound] private readonly MyText question = null!;
    [Bound] private readonly MyButton feedLeftBtn = null!, feedRightBtn = null!, tellBtn = null!;

    /// <summary>
    /// Stays 0 until a button is clicked. It is set before Report runs, since the report reads it
    /// from here.
    /// </summary>
    private int answer;

    public SettlePanelData Result { get; set; } = null!;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        feedLeftBtn.Clicked += () => OnFeedBackSubmitBtn(Disliked);
        feedRightBtn.Clicked += () => OnFeedBackSubmitBtn(Liked);
        tellBtn.Clicked += Tell;
    }

    private void OnFeedBackSubmitBtn(int given)
    {
        answer = given;
        Report(GameReportEvents.feedback_enjoy_click);
        question.SetKeyValue(given == Liked ? LanguageDefine.rate_guide1 : LanguageDefine.feedback_how_improve);
        feedLeftBtn.Node.Active = feedRightBtn.Node.Active = false;
        tellBtn.Node.Active = true;
        TweenHelper.DoPopAnim(tellBtn.Node, show: true, 0.25f);
        // A dislike does not lead to the rating panel, and a like does so only while the saved
        // game data allows it.
        if (given == Liked && SaveDataMgr.S.GetGameData().CanShowRate()) UIMgr.S.OpenPanel<RatePanel>();
    }

    private void Tell()
    {
        Report(GameReportEvents.feedback_tell_click);
        tellBtn.Node.Active = false;
        FeedBackPanel.Open(answer);
    }

    /// <summary>
    /// A daily challenge reports its intName and dc 1, a normal level its number and dc 0. The type
    /// is 1 for a like and 0 for a dislike, so the constant 2 is not what gets sent.
    /// </summary>
    private void Report(string name) => EventReportMgr.S.ReportEventByConfig(name, new()
    {
        ["Level_Num"] = Result.dcData?.intName ?? Result.level,
        ["Level_Language"] = I18NMgr.GetLanCode(WordHelper.GetConfigLanguage()),
        ["type"] = answer == Liked ? 1 : 0,
        ["dc"] = Result.dcData != null ? 1 : 0,
    });
}
