/*
 * Lets the player tap a star, answers with a matching text and ends in the store, in feedback or
 * in a plain close. Opening counts the prompt and fixes whether it is the first, which later
 * decides about the text field and the reported type. Each tap on a star runs through OnStarBtn,
 * which fills the stars and resizes the sheet; five stars also start GoToStore. Submitting and
 * going to the store both set the show-rate mark, while the close button only reports.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Asks for one to five stars, twice at most. Five lead to the store; with fewer, the second time has room for a few words.</summary>
[UIInfoConfig(nameof(RatePanel))]
public sealed class RatePanel : AbstractPanel
{
    public const int DaysUntilNextPrompt = 2;

    private const int FeedBackEntry = 4;
    private const float ThanksSeconds = 2;
    private const float GrowSeconds = 0.22f;
    private const float StarSeconds = 0.25f, NextStarSeconds = 0.04f;

    private static readonly LanguageDefine[] Answers =
        [LanguageDefine.Rate_des1, LanguageDefine.Rate_des2, LanguageDefine.Rate_des3, LanguageDefine.Rate_des4, LanguageDefine.Rate_des5];

    [Bound] private readonly Node sheet = null!, below = null!, stars = null!, starGuide = null!, inputFieldRoot = null!, btnsRoot = null!, noTouchMask = null!;
    [Bound] private readonly MyButton close = null!, submitBtn = null!;
    [Bound] private readonly MyText des1 = null!;
    [Bound] private readonly InputField inputField = null!;

    private bool isFirstPrompt;
    private float plainHeight;
    /// <summary>
    /// 0 until a star is tapped. RefreshText uses star - 1 as an index, so it may run only after
    /// OnStarBtn has set a value from 1 to 5.
    /// </summary>
    private int star;
    private Tween? growth;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private static int Level => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    protected override void OnPanelOpen(object?[]? args)
    {
        // Taken before any tap, as the sheet's own height changes later.
        plainHeight = sheet.Height;
        // Must be read before the count goes up, or no prompt would ever be the first.
        isFirstPrompt = Player.rateCount == 0;
        Player.AddRateCount();
        // MinValue stands for not set, so a later opening leaves an existing time alone. The time
        // is cut to midnight: a prompt on Monday at 23:00 gives Wednesday at 0:00.
        if (Player.nextCanShowRateTime == DateTime.MinValue) Player.SetNextCanShowRateTime(DateHelper.GetNow().Date.AddDays(DaysUntilNextPrompt));
        // Follows AddRateCount, so the reported times include this prompt.
        Report(GameReportEvents.rate_us_pop);
    }

    protected override void AddEvent()
    {
        OnClick(close, OnCloseBtn);
        OnClick(submitBtn, OnSubmitBtn);
        foreach (var (index, button) in stars.Children.Index()) OnClick(button.Get<MyButton>()!, () => OnStarBtn(index));
    }

    /// <summary>
    /// Runs however the panel was closed, by button, by submitting or after the store.
    /// </summary>
    protected override void OnClose() => new TryHomepanelGuide().Send();

    private void OnStarBtn(int index)
    {
        star = index + 1;
        starGuide.Active = false;
        FillStars();
        RefreshText();
        if (star == Answers.Length) GoToStore().Forget();
    }

    /// <summary>New ones spring up from left to right.</summary>
    private void FillStars()
    {
        foreach (var (index, filled) in stars.Children.Select(button => button.Children[0]).Index())
        {
            // Stars already in the right state are skipped, so they do not spring again. Going
            // from 2 stars to 4 animates only indexes 2 and 3, after 0.08 and 0.12 seconds.
            if (filled.Active == index < star) continue;
            filled.Active = index < star;
            // Stops an earlier scaling that would otherwise work against the new one.
            filled.KillTweens();
            filled.Scale = default;
            filled.ScaleTo(1, StarSeconds).SetEase(Ease.OutBack).SetDelay(index * NextStarSeconds);
        }
    }

    /// <summary>The sheet grows downwards, so the stars stay under the finger.</summary>
    private void RefreshText()
    {
        des1.Node.Active = true;
        des1.SetKeyValue(Answers[star - 1]);
        btnsRoot.Active = star < Answers.Length;
        // Words can be entered only with fewer than five stars and not on the first prompt.
        inputFieldRoot.Active = btnsRoot.Active && !isFirstPrompt;
        // Needs the visibility set above. It adds to the plain height, not the current one, so
        // repeated taps do not pile up: 600 with visible parts of 80 and 120 is 800 each time.
        var height = plainHeight + below.Children.Where(part => part.Active).Sum(part => part.Height);
        growth?.Kill();
        // Starts from the present height, so a tap during growth carries on without a jump.
        growth = Tween.Float(sheet.Height, height, GrowSeconds, now => sheet.Height = now).SetEase(Ease.OutQuad).BindTo(Node);
    }

    private async Task GoToStore()
    {
        // Set before the wait, so it holds even if the panel goes away meanwhile.
        Player.SetShowRate(true);
        // Covers the panel for the two seconds until it closes, so that no second choice comes in
        // between.
        noTouchMask.Active = true;
        GameHelper.Rate();
        await WaitForSeconds(ThanksSeconds);
        CloseSelfPanel("Close", 0);
    }

    private void OnSubmitBtn()
    {
        Player.SetShowRate(true);
        // On the first prompt the field is hidden, so submitting normally leads to the toast; text
        // is sent along with the level and the stars.
        if (inputField.Value == "") Toast(LanguageDefine.Rate_toast);
        else this.GetSystem<FeedBackSystem>().SendFeedBack(new(FeedBackEntry, Level, inputField.Value, Star: star)).Forget();
        CloseSelfPanel("Close", 0);
    }

    private void OnCloseBtn()
    {
        Report(GameReportEvents.rate_us_click, ("btn_type", 0));
        CloseSelfPanel("Close", 0);
    }

    private static void Toast(LanguageDefine words) => new DialogTxt(I18NMgr.GetCurStr(words)).Send();

    /// <summary>
    /// Puts the level and the prompt's type before the caller's own values and the prompt count
    /// after them.
    /// </summary>
    private void Report(string name, params (string, object?)[] more) =>
        PlayReports.Report(name, [("Level_Num", Level), ("type", isFirstPrompt ? 1 : 2), .. more, ("times", Player.rateCount)]);
}
