using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The result itself, shown step by step. A tap anywhere, or an error in a step, shows its end at once. Nothing here changes
/// what the player has: that was done when the level was won.
/// </summary>
public sealed class ResultSummary : MyBehaviour
{
    private const int FeedbackLevel = 12;
    private const float SlideSeconds = 0.5f;
    private const float SlideDistance = 100;
    private const float StarInterval = 0.166f;

    /// <summary>Of two buttons that share a row.</summary>
    private const float HalfRowFont = 38;

    [Bound("Top/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly ResultStars center = null!;
    [Bound] private readonly Shape sheet = null!;
    [Bound] private readonly MyText scoreTxt = null!;
    [Bound] private readonly ResultGoal bonus = null!;
    [Bound] private readonly ResultRank settleRank = null!;
    [Bound] private readonly FeedbackStrip feedBack = null!;
    [Bound] private readonly ShareBtnRoot shareBtnRoot = null!;
    [Bound] private readonly Node continueBtn = null!, dicBtn = null!, replayBtn = null!, tabSkip = null!;

    private SettlePanelData result = null!;
    private BonusGoal? goal;
    private bool coinsFlew;
    private bool isSkipped;

    /// <summary>Raised for every new star that has come in.</summary>
    public event Action? StarLanded;

    private bool IsChallenge => result.gamePlayType == GamePlayType.DailyChallenage;

    private int BestStars => Math.Max(result.oldStar, result.star);

    public void Skip() => isSkipped = true;

    /// <summary>Ends when everything is shown, by itself or by a skip.</summary>
    public async Task OpenSettleBase(SettlePanelData data, bool canReplay)
    {
        result = data;
        goal = IsChallenge ? null : BonusGoal.Read(data.bonusType, data.bonusNum);
        Prepare(canReplay);
        try
        {
            if (IsChallenge) await ShowChallenge();
            else await ShowLevel();
        }
        catch (OperationCanceledException) when (isSkipped)
        {
        }
        finally
        {
            OpenSettleBaseNoAnimation();
        }
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    /// <summary>Gives every part its place, so that nothing moves when it appears.</summary>
    private void Prepare(bool canReplay)
    {
        title.Value = IsChallenge
            ? DateHelper.ConvertToMonthDayFormat(result.dcData!.gridName)
            : I18NMgr.GetCurStr(LanguageDefine.LevelN, result.level);
        center.Node.Active = !IsChallenge;
        settleRank.Node.Active = IsChallenge;
        bonus.Node.Active = goal != null;
        feedBack.Node.Active = !IsChallenge && result.level >= FeedbackLevel;
        feedBack.Result = result;
        tabSkip.Active = true;
        // A level can be cleared with the hammer alone, or with words that no dictionary has.
        dicBtn.Active = DictionaryPages.Explain(result.submitWords);
        replayBtn.Active = canReplay;
        if (result.dcData is { IsRanked: true } challenge && challenge.newRank < challenge.oldRank)
        {
            shareBtnRoot.Node.Active = true;
            shareBtnRoot.SetShareData(ShareOpenWhere.DCPass, challenge.score, challenge.newRank, "");
        }
        ShareRow();
        center.Show(result.oldStar);
        if (goal != null) bonus.Show(goal, result.paidCoins);
        sheet.Notches = GetSections();
        foreach (var part in new[] { bonus.Node, feedBack.Node, continueBtn, dicBtn, replayBtn, shareBtnRoot.Node }) part.GetOrAdd<Group>().Alpha = 0;
    }

    private void ShareRow()
    {
        Node[] shown = [.. new[] { dicBtn, replayBtn, shareBtnRoot.Node }.Where(part => part.Active)];
        if (shown.Length < 2) return;
        foreach (var button in shown.SelectMany(part => part.AllBelow<MyButton>(includeInactive: true))) button.Node.Find<MyText>("Content/Label")!.FontSize = HalfRowFont;
    }

    /// <summary>The lines between the visible parts of the sheet.</summary>
    private List<float> GetSections()
    {
        var lines = new List<float>();
        foreach (var part in sheet.Node.Children.Where(child => child.Active)) lines.Add(lines.LastOrDefault() + part.Height);
        return lines[..^1];
    }

    private async Task ShowLevel()
    {
        TweenHelper.DoNum(scoreTxt, 0, result.score, time: 0.6f);
        await Pause(0.9f);
        if (goal != null) bonus.Node.Get<Group>()!.FadeTo(1, 0.25f);
        for (var star = result.oldStar + 1; star <= result.star; star++)
        {
            Land(star).Forget();
            await Pause(StarInterval);
        }
        if (goal != null) await ShowGoal();
        if (feedBack.Node.Active)
        {
            Slide(feedBack.Node);
            await Pause(SlideSeconds);
        }
    }

    private async Task ShowGoal()
    {
        await Pause(0.8f);
        bonus.Reveal(result.bonus).Forget();
        await Pause(0.4f);
        if (result.paidCoins == 0) return;
        bonus.RevealReward().Forget();
        await Pause(0.5f);
        FlyCoins();
        await Pause(0.8f);
    }

    private async Task ShowChallenge()
    {
        AudioHelper.PlaySoundByName("sound_dc_settle");
        TweenHelper.DoNum(scoreTxt, 0, result.score, time: 0.6f);
        settleRank.Show(result.dcData!, counts: true);
        await Pause(1.2f);
    }

    /// <summary>The finished picture. Parts that are there already stay as they are.</summary>
    private void OpenSettleBaseNoAnimation()
    {
        tabSkip.Active = false;
        scoreTxt.Node.KillTweens();
        scoreTxt.Value = Figures.Write(result.score);
        center.Show(BestStars);
        if (IsChallenge) settleRank.Show(result.dcData!, counts: false);
        bonus.ShowResult(result.bonus, result.paidCoins > 0);
        bonus.Node.Get<Group>()!.Alpha = 1;
        if (goal != null) FlyCoins();
        foreach (var part in new[] { feedBack.Node, continueBtn, dicBtn, replayBtn, shareBtnRoot.Node })
            if (part.Get<Group>()!.Alpha == 0) Slide(part);
        // It begins the won level anew, and whoever has just skipped may click there once more.
        replayBtn.Get<Group>()!.AsksSince = Engine.Current.Pointer.Time;
    }

    private async Task Land(int star)
    {
        await center.Fall(star);
        sheet.Node.PunchPosition(new(0, -6), 0.2f, vibrations: 5);
        StarLanded?.Invoke();
    }

    /// <summary>The coins are in the purse already; only the counter waits for them.</summary>
    private void FlyCoins()
    {
        if (coinsFlew || result.paidCoins == 0) return;
        coinsFlew = true;
        new ItemFly(ItemId.Coin, result.paidCoins, bonus.Reward.Position).Send();
    }

    /// <summary>Comes up from below. It answers taps from the start.</summary>
    private static void Slide(Node part)
    {
        part.Get<Group>()!.FadeTo(1, SlideSeconds / 2);
        part.Shift = new(0, -SlideDistance);
        Tween.Vector(part.Shift, default, SlideSeconds, value => part.Shift = value).SetEase(Ease.OutQuad).SetTarget(part);
    }

    private async Task Pause(float seconds)
    {
        var end = Engine.Current.Clock.Time + seconds;
        await Wait.Until(() => isSkipped || Engine.Current.Clock.Time >= end, Node);
        if (isSkipped) throw new OperationCanceledException();
    }
}
