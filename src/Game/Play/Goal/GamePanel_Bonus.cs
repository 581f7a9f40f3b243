/*
 * Follows the bonus goal of one run from Init to a single verdict. Init takes the run and either
 * gives the medal at once or draws the goal; RefreshProgress then works out the bar and its text
 * from the run's progress and declares the loss once the goal is missed. A win goes through
 * PlayBonusAnim, which checks it again. Either verdict sets finish, and from then on refreshes,
 * taps and further verdicts do nothing until the next Init. A time goal is refreshed here at every
 * fixed step; the other kinds change only when RefreshProgress is called.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The bonus goal in the strip above the board: a medal, what to do for it and how far that is.</summary>
public sealed class GamePanel_Bonus : MyBehaviour
{
    private const int Success = 31;
    private const int Failure = 32;
    /// <summary>
    /// With a limit of 10 submissions the warning starts at the seventh, when 10 - 7 = 3 are left.
    /// </summary>
    private const int FewLeft = 3;

    [Bound] private readonly Image medal = null!;
    [Bound] private readonly Node medalStars = null!;
    [Bound] private readonly MyText title = null!, sentence = null!, barTxt = null!;
    [Bound] private readonly ProgressBar bar = null!;
    [Bound] private readonly Node winEffect = null!, failEffect = null!;
    [Bound(".")] private readonly MyButton onTipBtn = null!;

    /// <summary>
    /// Null when the run has no bonus goal; the strip's parts then stay hidden and taps are
    /// ignored.
    /// </summary>
    private BonusGoal? goal;
    /// <summary>
    /// Unset before the first Init. GetBonusCompleteData can still be called then, because goal?.
    /// skips its arguments while the goal is null.
    /// </summary>
    private LevelRun run = null!;
    private Tween? count;
    /// <summary>
    /// The figure last written, updated at each step of the count, so that a count cut short by a
    /// new one goes on from what the player sees.
    /// </summary>
    private int pointsShown;

    /// <summary>The medal has been won or lost in this run.</summary>
    public bool finish { get; private set; }

    public BonusGoalType BonusType => goal?.Type ?? BonusGoalType.None;

    public Node Medal => medal.Node;

    /// <summary>Shows the goal of a run that begins; one that was reached before it was saved has its medal at once.</summary>
    public void Init(LevelRun newRun)
    {
        (run, goal, finish) = (newRun, newRun.Goal, false);
        // All parts are hidden first, because a run without a goal returns below and must not keep
        // the look of the run before.
        winEffect.Active = failEffect.Active = sentence.Node.Active = false;
        title.Node.Active = bar.Node.Active = false;
        medal.IsGrey = true;
        count?.Kill();
        SetWarning(false);
        if (goal == null) return;
        // Only goals that count something can be won already, such as 3 words of 3 in a saved run.
        // Those judged at the end wait for it.
        if (!goal.IsJudgedAtEnd() && GetBonusCompleteData(gameover: false).isWin)
        {
            PlayBonusAnim(true);
            return;
        }
        // Must come before the refresh: that may find the goal missed and hide title and bar,
        // which this call would show again.
        RefreshDisplay();
        RefreshProgress(isAnim: false);
    }

    /// <summary>The goal counts as reached; the goals about the whole level only at its end.</summary>
    public BonusCompleteData GetBonusCompleteData(bool gameover) => new(goal?.IsReached(run.Progress, run.score, gameover) == true);

    public void RefreshProgress(bool isAnim)
    {
        if (goal == null || finish) return;
        // Only time, forbidden word length and submission goals can be missed. A limit of 10
        // submissions is lost with the eleventh, not the tenth.
        if (goal.IsMissed(run.Progress))
        {
            PlayBonusAnim(false);
            // An open bubble would go on showing the time left for a goal that is already lost.
            if (FindTimerTip() is { } tip) tip.AutoClose();
            return;
        }
        var done = goal.GetDone(run.Progress, run.score);
        // The cast keeps the fraction that integer division would drop, and the clamp holds a
        // score of 600 for a goal of 500 at a full bar.
        var share = Math.Clamp((float)done / goal.Number, 0, 1);
        // The time bar empties instead of filling: 30 of 120 seconds used gives 0.25, shown as
        // 0.75.
        if (goal.Type == BonusGoalType.Time) share = 1 - share;
        if (isAnim) bar.ValueTo(share, 0.3f);
        else bar.Value = share;
        // Points are shown as what is still missing, so 320 of 500 reads 180; the other kinds show
        // what is done.
        if (goal.Type == BonusGoalType.Points) CountPoints(Math.Max(0, goal.Number - done), isAnim);
        else ShowProgress(goal, done, isAnim);
    }

    /// <summary>Gives the medal or takes it away, once in a run.</summary>
    public void PlayBonusAnim(bool suc)
    {
        // The star of a run that was given up may still arrive.
        if (finish || goal == null || suc && !GetBonusCompleteData(gameover: run.IsOver).isWin) return;
        // Set before the effects, so that a second call in the same run ends at the check above.
        finish = true;
        VibrateHelper.VibrateTest(1);
        AudioHelper.PlaySound(suc ? Success : Failure);
        title.Node.Active = bar.Node.Active = sentence.Node.Active = false;
        winEffect.Active = suc;
        failEffect.Active = !suc;
        medal.IsGrey = !suc;
        if (!suc) return;
        Flourish.Sparkle(medalStars);
        Pulse(medal.Node);
    }

    protected override void OnCreate()
    {
        // Fills the bound fields, so it has to run before the button gets its listener.
        PageBinding.Bind(this);
        onTipBtn.AddListener(OnTipBtn);
    }

    protected override void OnFixedStep()
    {
        // Time passes without any move by the player, so this goal cannot wait for a call from
        // elsewhere.
        if (BonusType == BonusGoalType.Time) RefreshProgress(isAnim: false);
    }

    private static string Say(LanguageDefine key, params object?[] args) => I18NMgr.S.GetCurrentLanguageStr(key, args);

    private static void Pulse(Node node)
    {
        // A pulse that is still running would pull at the same scale. The new one starts from
        // wherever the old one stopped and still ends at 1.
        node.KillTweens();
        node.ScaleTo(1.6f, 0.25f).OnComplete(() => node.ScaleTo(1, 0.25f).SetEase(Ease.OutBack));
    }

    private void CountPoints(int left, bool isAnim)
    {
        // The old count would otherwise keep writing its own figures into the same text.
        count?.Kill();
        if (isAnim) count = Tween.Int(pointsShown, left, 0.5f, Show).BindTo(Node);
        else Show(left);

        void Show(int points) => barTxt.Value = Figures.Write(pointsShown = points);
    }

    private void ShowProgress(BonusGoal shown, int done, bool isAnim)
    {
        // Only the submission goal warns, as it is the one counted goal here that is lost by going
        // on.
        var isTight = shown.Type == BonusGoalType.Submit && shown.Number - done <= FewLeft;
        var text = shown.Type switch
        {
            BonusGoalType.Time => GetTimeLeft(),
            BonusGoalType.Submit when isTight => $"<color=#EA171B>{done}</color>/{shown.Number}",
            BonusGoalType.UseGolden or BonusGoalType.UseSilver => Say(LanguageDefine.GoldenCard_BonusType6Des1, done, shown.Number),
            _ => $"{done}/{shown.Number}",
        };
        // The time goal comes here at every fixed step but its text changes once a second; the
        // rest is done only for a new text.
        if (barTxt.Value == text) return;
        if (FindTimerTip() is { } timer) timer.Txt.Value = Say(LanguageDefine.toast_timer, text);
        barTxt.Value = text;
        SetWarning(isTight);
        if (isAnim) Pulse(barTxt.Node);
    }

    /// <summary>Red cannot be read inside a dark rim.</summary>
    private void SetWarning(bool isOn) => (barTxt.StyleName, barTxt.Color) = isOn ? ("bar-warning", Styles.Color("ink")) : ("bar", Color.White);

    /// <summary>A goal that counts has a short title over a bar; one that only forbids or asks for one feat is a sentence.</summary>
    private void RefreshDisplay()
    {
        // The goal is not null here, as Init returns before this call without one. The last case
        // serves the goal of silver cards in one word.
        var (key, number) = goal!.Type switch
        {
            BonusGoalType.Points => (LanguageDefine.Game_BonusGoal_ScoreTitle, ""),
            BonusGoalType.Word => (LanguageDefine.Home_Start_WordBonusTitle, goal.LeastLength),
            BonusGoalType.Time => (LanguageDefine.bonus_goal_timer, ""),
            BonusGoalType.NoWords => (LanguageDefine.bonus_goal_no2_haswords, Figures.Write(goal.Number)),
            BonusGoalType.Submit => (LanguageDefine.bonus_goal_attempts1, ""),
            BonusGoalType.UseGolden => (LanguageDefine.GoldenCard_BonusType6Des2, Figures.Write(goal.Number)),
            BonusGoalType.WordUseGolden => (LanguageDefine.GoldenCard_BonusType7Des2, Figures.Write(goal.Number)),
            BonusGoalType.Head => (LanguageDefine.HeadCard_BonusType8Des1, Figures.Write(goal.Length)),
            BonusGoalType.UseSilver => (LanguageDefine.GoldenCard_BonusType9Des2, Figures.Write(goal.Number)),
            _ => (LanguageDefine.GoldenCard_BonusType10Des2, Figures.Write(goal.Number)),
        };
        // These three hide the bar, so the progress text still written to it is not seen.
        var isSentence = goal.Type is BonusGoalType.NoWords or BonusGoalType.WordUseGolden or BonusGoalType.WordUseSilver;
        title.Node.Active = bar.Node.Active = !isSentence;
        sentence.Node.Active = isSentence;
        // Both texts get the same words, since only one of them is active.
        title.Value = sentence.Value = Say(key, number).TrimEnd('.');
    }

    /// <summary>The bubble that shows the time left, while it is open.</summary>
    private static GameTipPanel? FindTimerTip() => UIMgr.S.FindPanel<GameTipPanel>() is { isTimerBonus: true } tip ? tip : null;

    /// <summary>
    /// Part seconds are cut off the time used, so 12.7 of 60 seconds leaves 48. It stops at zero.
    /// </summary>
    private string GetTimeLeft() => DateHelper.FormatMinutesAndSeconds(Math.Max(0, goal!.Number - (int)run.Progress.useTime));

    private void OnTipBtn()
    {
        if (goal == null || finish || !run.TakesTaps) return;
        AudioHelper.PlaySound(1);
        // Used by the points, word and head texts only; the others name the whole number or the
        // time.
        var left = goal.Number - goal.GetDone(run.Progress, run.score);
        var text = goal.Type switch
        {
            BonusGoalType.Points => Say(LanguageDefine.Game_BonusGoal_ScoreLeft, Figures.Write(left)),
            BonusGoalType.Word => Say(LanguageDefine.Game_BonusGoal_WordLeft, left, goal.Length),
            BonusGoalType.Time => Say(LanguageDefine.toast_timer, GetTimeLeft()),
            BonusGoalType.NoWords => Say(LanguageDefine.toast_no2, goal.Number),
            BonusGoalType.Submit => Say(LanguageDefine.bonus_goal_attempts3, goal.Number),
            BonusGoalType.UseGolden => Say(LanguageDefine.GoldenCard_BonusType6Des2, goal.Number),
            BonusGoalType.WordUseGolden => Say(LanguageDefine.GoldenCard_BonusType7GuideDes, goal.Number),
            BonusGoalType.Head => Say(LanguageDefine.HeadCard_BonusType8Des2, left, goal.Length),
            BonusGoalType.UseSilver => Say(LanguageDefine.GoldenCard_BonusType9Des2, goal.Number),
            _ => Say(LanguageDefine.GoldenCard_BonusType10GuideDes, goal.Number),
        };
        PlayTips.Show(Node, text, isTimer: goal.Type == BonusGoalType.Time);
    }
}
