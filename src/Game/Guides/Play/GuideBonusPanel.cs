/*
 * Explains the bonus goal of the running level in one step, with an introduction before it for a
 * player who has never seen such a lesson. OnPanelOpen picks the first step, ShowGuide stops the
 * clock and lifts the goal, and the lesson is then stored under a name made from the goal's type,
 * so each type is learned by itself.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The lesson about a kind of bonus goal that the player has not met before. The first one of all says first what bonus goals
/// are. The time of the level stands still meanwhile.
/// </summary>
[UIInfoConfig(nameof(GuideBonusPanel))]
public sealed class GuideBonusPanel : PlayGuide
{
    private const float ReadSeconds = 0.5f;
    private const float HandDelay = 0.2f;

    [Bound("SafeArea/Guide1/Place/Speech/Bubble/Words")] private readonly MyText des = null!;
    [Bound] private readonly MyButton gotBtn = null!;

    /// <summary>
    /// Kept apart from the saved flag, which Introduce sets while this lesson is still running.
    /// </summary>
    private bool isFirst;
    private bool isCanClick;

    protected override int FirstGuide => isFirst ? 0 : 1;

    protected override int maxGuide => 1;

    /// <summary>
    /// Without a goal there is nothing to explain; the later uses of Run.Goal! rely on this.
    /// </summary>
    protected override bool HasSubject => Run.Goal != null;

    /// <summary>
    /// The saved name holds the number of the type, so renumbering the enum would mix up which
    /// lessons were seen.
    /// </summary>
    public static string GetBonusGuideName(BonusGoalType type) => $"guide_bonusType{(int)type}";

    protected override void OnPanelOpen(object?[]? args)
    {
        // Must come before the base call, so that FirstGuide has the right answer while the panel
        // opens.
        isFirst = !Guides.isShowFirstGuide;
        base.OnPanelOpen(args);
    }

    protected override void AfterCompleted() => SendEvent(EventID.TryGamepanelGuide);

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, NextGuide);
        // Takes the hand away once game tips show.
        RegisterEvent(EventID.GameTipsShow, (_, _) => PointAt(null));
    }

    protected override void ShowGuide(int step)
    {
        new GamePanel_AddUseTime(false).Send();
        // Pairs with the stop above: what is given back at the end of a step includes the running
        // clock, or the level would stay halted.
        OnGiveBack(() => new GamePanel_AddUseTime(true).Send());
        Lift(Screen.Info.Node);
        // In the introduction a tap only moves on, so the goal itself takes taps at step 1 alone.
        Lift(Screen.Bonus.Node, takesTaps: step == 1);
        SpeakBelow(Screen.Info.Node);
        if (step == 0) Introduce();
        else Explain(Run.Goal!).Forget();
    }

    protected override void OnFrame()
    {
        // Waits for half a second of reading and then for a release.
        if (curGuide == 0 && isCanClick && Engine.Current.Pointer.ReleasedThisFrame) NextGuide();
    }

    protected override void OnCompleted() => Guides.Complete(GetBonusGuideName(Run.Goal!.Type));

    private void Introduce()
    {
        Guides.SetShowFirstGuide(true);
        TweenHelper.Delay(ReadSeconds, () => isCanClick = true, Node);
    }

    private async Task Explain(BonusGoal goal)
    {
        des.Value = I18NMgr.GetCurStr(LanguageDefine.new_bonus_goal) + Describe(goal);
        await WaitForSeconds(HandDelay);
        // The panel may have closed during the wait, and the hand must not appear after that.
        if (hasOpen) PointAt(Screen.Bonus.Medal);
    }

    /// <summary>
    /// Goals with an amount pass their number into the text, and Head its length as well; a type
    /// not listed gets the general text.
    /// </summary>
    private static string Describe(BonusGoal goal) => goal.Type switch
    {
        BonusGoalType.Points => I18NMgr.GetCurStr(LanguageDefine.guide_bonus_goal_pts),
        BonusGoalType.Word => I18NMgr.GetCurStr(LanguageDefine.turtle_guide_3),
        BonusGoalType.Time => I18NMgr.GetCurStr(LanguageDefine.guide_bonus_goal_timer),
        BonusGoalType.NoWords => I18NMgr.GetCurStr(LanguageDefine.guide_bonus_goal_no2, goal.Number),
        BonusGoalType.Submit => I18NMgr.GetCurStr(LanguageDefine.bonus_goal_attempts3, goal.Number),
        BonusGoalType.UseGolden => I18NMgr.GetCurStr(LanguageDefine.GoldenCard_BonusType6GuideDes, goal.Number),
        BonusGoalType.WordUseGolden => I18NMgr.GetCurStr(LanguageDefine.GoldenCard_BonusType7Des2, goal.Number),
        BonusGoalType.Head => I18NMgr.GetCurStr(LanguageDefine.HeadCard_BonusType8GuideDes, goal.Number, goal.Length),
        BonusGoalType.UseSilver => I18NMgr.GetCurStr(LanguageDefine.GoldenCard_BonusType9GuideDes, goal.Number),
        BonusGoalType.WordUseSilver => I18NMgr.GetCurStr(LanguageDefine.GoldenCard_BonusType10Des2, goal.Number),
        _ => I18NMgr.GetCurStr(LanguageDefine.Game_BonusGoal_Guide),
    };
}
