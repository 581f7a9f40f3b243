/*
 * Adds the reward to the shared full-screen course. ShowAd opens the claim, Rewarded spends it and
 * calls the callback in AdsMgr.onAdReward, and a failed showing withdraws it. A second Rewarded
 * for the same showing therefore does nothing.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>An ad that the player watches for a reward.</summary>
public sealed class MaxReward : FullScreenAd
{
    /// <summary>The unit was shown and has not paid for it yet.</summary>
    private bool canReward;

    private static int LevelNumber => UIMgr.S.FindPanel<GamePanel>()?.Run is { IsDailyChallenge: true } run
        ? run.gridData.intName
        : SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    public override void ShowAd()
    {
        canReward = true;
        base.ShowAd();
    }

    protected override void Hear(AdNews news)
    {
        if (news.Signal == AdSignal.Displayed)
            AdReportEvents.Report(AdReportEvents.game_reward_ad_show, ("platform", ReportedPlatform), ("Level_Num", LevelNumber));
        if (news.Signal == AdSignal.Rewarded) OnAdReward();
        else base.Hear(news);
    }

    protected override void OnDisplayFailed(string error)
    {
        canReward = false;
        LoadAnother();
        Log.e($"rewarded ad show failed: {error}");
        ReportShowFailed("reward", error);
    }

    private void OnAdReward()
    {
        if (!canReward) return;
        canReward = false;
        var reward = AdsMgr.S.onAdReward;
        // Cleared before the call, so that a callback stored from inside it, for a further ad, is
        // not wiped.
        AdsMgr.S.onAdReward = null;
        reward?.Invoke(true);
    }
}
