/*
 * Plays the bar from the stage it shows up to the one on record: fill, pop the rewards, swap in
 * the next goal, repeat. Submit calls PassStages after the wait for the collected points to land.
 * The awaited animations go through Play, so StopSubmission can break off the run at each of them.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The bar fills, stage after stage, and each reward pops out of its tile.</remarks>
public sealed partial class HomePanel_TopTask
{
    private const float FillSeconds = 0.5f;
    private const float StageSeconds = 2;

    /// <summary>Many stages are passed faster, so that together they take no longer than this.</summary>
    private const float AllStagesSeconds = 2.5f;

    private const float PopSeconds = 1;

    [Bound] private readonly Node glow = null!, rewardPop = null!;

    private Tween? motion;

    /// <summary>Answers what belongs into a reward popup: the last chest, or in the second form everything.</summary>
    private async Task<List<(int Item, int Count)>> PassStages()
    {
        // Three stages at 2 seconds each give 2.5 / 6, about 0.42 of the normal times; a single
        // one gives 1.25, capped to 1. The inner Max avoids a division by zero when no stage is
        // waiting.
        var pace = Math.Min(1, AllStagesSeconds / (StageSeconds * Math.Max(1, Race.Stage - shownStage)));
        var toPresent = new List<(int Item, int Count)>();
        while (shownStage < Race.Stage)
        {
            await FillTo(ShownRow.target, FillSeconds * pace);
            AudioHelper.PlaySoundByName("awardCi_full");
            TakePayment();
            // Taken out of unseen because RefreshData announces whatever is still left there.
            var rewards = unseen.Remove(shownStage, out var paid) ? paid : [];
            var isLast = shownStage >= Model.GetRwardCount();
            if (isLast || Switches.IsTopTask2) toPresent.AddRange(rewards);
            if (isLast) shownStage = Race.Stage;
            else await PassStage(rewards, pace);
        }
        await FillTo(Model.GetProgress().Progress, FillSeconds * pace);
        RefreshData();
        Refresh();
        if (Model.HasCompletedCur()) gauge.Goal.OpenChest();
        return Prize.Sum(toPresent);
    }

    private async Task PassStage(List<(int Item, int Count)> rewards, float pace)
    {
        glow.Active = true;
        if (ShownRow.HasChest()) gauge.Goal.OpenChest();
        for (var i = 0; i < rewards.Count; i++)
        {
            Pop(rewards[i].Item, rewards[i].Count);
            await Play(Tween.Delay((i < rewards.Count - 1 ? 0.5f : 0.3f) * pace));
        }
        var goal = gauge.Goal;
        await Play(goal.Node.ScaleTo(0.1f, 0.25f * pace).SetEase(Ease.Linear));
        // Comes while the goal is shrunk, and before ShowProgress and Show, which both need
        // ShownRow to be the new stage's row.
        shownStage++;
        ShowProgress(0);
        goal.Show(ShownRow);
        await Play(goal.Node.ScaleTo(1, 0.25f * pace).SetEase(Ease.Linear));
        glow.Active = false;
    }

    private Task FillTo(int progress, float seconds) => Play(Tween.Int(shownProgress, progress, seconds, ShowProgress));

    private Task Play(Tween tween)
    {
        // Kept so that StopSubmission can kill it. Step then finds submissionId changed and
        // throws, so nothing after the wait runs.
        motion = tween.BindTo(Node);
        return Step(Wait.Until(() => !tween.IsActive, Node));
    }

    private void Pop(int item, int count)
    {
        // In the second form the counters wait for the popup.
        if (!Switches.IsTopTask2) ShowGain(item);
        var pop = rewardPop.Copy(Node);
        pop.Active = true;
        pop.GetBelow<TaskRewardProps>(includeInactive: true)!.SetReward(item, count);
        // Not awaited and not scaled by pace: with 0.5 seconds or less between rewards, one copy
        // is still up when the next appears.
        TweenHelper.Delay(PopSeconds, pop.Destroy, pop);
    }
}
