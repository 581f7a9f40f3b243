/*
 * Chooses what greets the player after today's ranking has loaded. Welcome takes the first case
 * that fits: the rules, a daily reward that is due, the tip about that reward, or the invitation
 * of TryPop, which also follows a claimed reward. The record keeps claims, tips and invitations by
 * day, so that a later visit doesn't repeat them.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The rules, and what two switches add to an arrival: the rules unasked, a reward for playing, an invitation to the next level.</remarks>
public sealed partial class DailyChallengePanel
{
    private const float WelcomeDelay = 0.5f;

    private static bool IsInLesson => UIMgr.S.IsOpenOrLoading<GuideDailyChallengePanel>();

    private static void ShowRules(Action? whenClosed) => UIMgr.S.OpenPanel<DailyChallengeHowToPlayPanel>(rules =>
    {
        DailyGuides.Report(step: 4);
        ((DailyChallengeHowToPlayPanel)rules).closeCallBack = whenClosed;
    });

    private void OnGuideBtn() => ShowRules(IsInLesson && Switches.IsNewDCPop ? () => TryShowDailyReward() : null);

    private async Task Welcome()
    {
        await WaitForSeconds(WelcomeDelay);
        if (Switches.IsNewDcGuide && !Guides.IsComplete(DailyChallengeSystem.GuideName))
        {
            // Completed before the rules open, because RefreshBtns runs when they close and shows
            // the hand only once the guide is complete.
            Guides.Complete(DailyChallengeSystem.GuideName);
            ShowRules(RefreshBtns);
        }
        else if (CanClaimDailyReward()) ClaimDailyReward();
        else if (Switches.IsNewDCPop && (IsInLesson || !TryShowDailyReward())) TryPop();
    }

    private bool CanClaimDailyReward() =>
        Switches.IsNewDCPop && Record.completeMap.ContainsKey(shownDay.date) && !Record.dailyRewardClaimed.ContainsKey(shownDay.date);

    private void ClaimDailyReward()
    {
        var reward = Challenges.GetDailyReward();
        this.GetModel<ItemModel>().AddItems(reward);
        // Marked before the reward panel opens, so the claim doesn't depend on that panel being
        // closed and CanClaimDailyReward won't offer the day again.
        Record.SetDailyRewardClaimed(shownDay.date);
        RewardPanel.Open(reward, close: () =>
        {
            // The challenge may have closed while the reward was on show.
            if (!hasOpen) return;
            TryPop();
            RefreshBtns();
        });
    }

    /// <summary>Tells once a day what playing brings.</summary>
    private bool TryShowDailyReward()
    {
        // False means that no tip was opened, and Welcome then goes on to TryPop.
        if (!hasOpen || !Switches.IsNewDCPop || Record.dailyRewardShowed.ContainsKey(shownDay.date)) return false;
        Record.SetDailyRewardShowed(shownDay.date);
        OnRewardBtn();
        return true;
    }

    private void OnRewardBtn() => RewardTipIAPPanel.Open(playRewardBtn.Node.Position, Challenges.GetDailyRewardStr(), true);

    private void TryPop()
    {
        // Each type counts by itself: after Finished (0) was shown, Left (1) can still come on the
        // same day.
        if (m_PopType == NoPop || Record.DailyRewardPoped(shownDay.date, m_PopType)) return;
        Record.SetDailyRewardPop(shownDay.date, m_PopType);
        DailyChallengePopPanel.Open(m_PopType);
    }
}
