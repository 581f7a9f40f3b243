/*
 * Teaches the race on the home screen in two steps, lifting the race's node at each. The first
 * plays the bar's unlocking and moves on once that calls back; the second shows the current
 * stage's target in words and in a bubble, and waits for the button. GuideTopTask2Panel reuses
 * both steps and adds a third.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the race: its bar pops into view, and a bubble says what the first stage asks for.</summary>
[UIInfoConfig(nameof(GuideTopTaskPanel))]
public class GuideTopTaskPanel : HomeGuide
{
    internal const string Name = "guide_topTask";

    [Bound] private readonly Node bubbleRoot = null!;
    [Bound("SafeArea/Guide2/Guide2Tip/Bubble/Words")] private readonly MyText guide2Desc = null!;
    [Bound] private readonly MyButton gotBtn = null!;

    protected override int maxGuide => 2;

    /// <summary>
    /// GuideTopTask2Panel does not override this, so both lessons go by the same name.
    /// </summary>
    protected override string GuideName => Name;

    protected override bool RestartsHomePopups => false;

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, OnGotBtn);
    }

    protected override void ShowGuide(int step)
    {
        Lift(Home.TopTask.Node);
        if (step == 1) Follow(ShowBar());
        else ExplainMode();
    }

    protected virtual void OnGotBtn() => NextGuide();

    private async Task ShowBar()
    {
        var isShown = false;
        Home.TopTask.ShowLock(gray: true, () => isShown = true);
        // NextGuide must wait for ShowLock's callback, or the explanation would start before the
        // bar is shown.
        await WaitUntil(() => isShown);
        NextGuide();
    }

    private void ExplainMode()
    {
        var target = this.GetModel<TopTaskModel>().GetCurRewardConfig().target;
        guide2Desc.Value = TopTaskLooks.GetRule(target);
        var bubble = new TaskBubble(bubbleRoot);
        bubble.Refresh(Home.TopTask.GetLeftIconRoot().Position, TopTaskLooks.Icon, TopTaskLooks.GetGoal(target));
        bubble.PopUp();
    }
}
