/*
 * Leads through two steps over an open TopTask2Panel, which both of them look up. The first clears
 * the shade and follows the ladder's climb, whose end calls for the second. That one lifts the
 * grand prize and the progress sheet and names the current stage's target, until the button closes
 * the ladder and turns to the level panel.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The first visit to the second form of the ladder: up to the grand prize, and from there into the next level.</summary>
[UIInfoConfig(nameof(GuideTopTaskFirstEnterPanel))]
public sealed class GuideTopTaskFirstEnterPanel : HomeGuide
{
    internal const string Name = "guide_topTask_firstEnter";

    [Bound("Mask")] private readonly Group shade = null!;
    [Bound("SafeArea/Guide2/Guide2Tip/Bubble/Words")] private readonly MyText guide2Desc = null!;
    [Bound] private readonly MyButton gotBtn = null!;

    protected override int maxGuide => 2;

    protected override string GuideName => Name;

    protected override bool RestartsHomePopups => false;

    protected override AbstractPanel? FindScreen() => UIMgr.S.FindPanel<TopTask2Panel>();

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, OnGotBtn);
    }

    protected override void ShowGuide(int step)
    {
        var ladder = UIMgr.S.FindPanel<TopTask2Panel>()!;
        shade.Alpha = step == 1 ? 0 : 1;
        if (step == 1) Follow(WatchClimb(ladder));
        else ShowGrandPrize(ladder);
    }

    private async Task WatchClimb(TopTask2Panel ladder)
    {
        var climb = ladder.DoFirstEnterGuide();
        // Only a climb that ran to its end counts; a failed or cancelled one does not lead on to
        // the grand prize.
        await WaitUntil(() => climb.IsCompletedSuccessfully);
        GuideTopTask2Panel.ReportStep(1);
        NextGuide();
    }

    private void ShowGrandPrize(TopTask2Panel ladder)
    {
        var race = this.GetModel<TopTaskModel>();
        guide2Desc.Value = I18NMgr.GetCurStr(
            race.CountsPoints ? LanguageDefine.toptask_guide_v2_1 : LanguageDefine.toptask_guide_v2_2, Figures.Write(race.GetCurRewardConfig().target));
        var prize = ladder.GrandRewardItem;
        // The ladder hides this pinned row while the list shows its own at index 0, where the
        // climb has just ended, so it must be woken here.
        prize.Node.Active = true;
        Lift(prize.Node);
        Lift(ladder.Progress);
        prize.ShowRewardTip(closes: false);
        OnGiveBack(() =>
        {
            // OnGotBtn closes the ladder too, so the row may be gone by now.
            if (prize.IsAlive) prize.Node.Active = false;
            UIMgr.S.ClosePanel<RewardTipPanel>();
        });
    }

    private void OnGotBtn()
    {
        GuideTopTask2Panel.ReportStep(2);
        NextGuide();
        UIMgr.S.ClosePanel<TopTask2Panel>();
        Home.ForceOpenLevelPanel(null);
    }
}
