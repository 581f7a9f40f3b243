/*
 * Counts the ads seen, as lifetime totals and by day, and holds the switches that unlock
 * interstitials and banners. A rewarded ad raises its placement's total, that placement's count
 * for today and today's count over all placements. An interstitial raises its placement's total
 * and one daily count that all placements share. The general counters interAdCount and
 * rewardAdCount are separate: they move just when their own methods are called.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The ads that the player has seen. Counts by day stand under the local date.</summary>
public sealed partial class GameData
{
    /// <summary>Ads between levels are unlocked; they stay so.</summary>
    public bool showInter { get; set; }

    public int noshowInterCount { get; set; }

    public bool showBanner { get; set; }

    public int interAdCount { get; set; }

    public int rewardAdCount { get; set; }

    public int watchRewardAd_Gold { get; set; }

    public int watchRewardAd_Restart { get; set; }

    public int watchRewardAd_AdHelp { get; set; }

    public int watchRewardAd_Ohter { get; set; }

    public Dictionary<DateTime, int> watchRewardAd_GoldDic { get; set; } = [];

    public Dictionary<DateTime, int> watchRewardAd_RestartDic { get; set; } = [];

    public Dictionary<DateTime, int> watchRewardAd_AdHelpDic { get; set; } = [];

    public Dictionary<DateTime, int> watchRewardAd_OhterDic { get; set; } = [];

    /// <summary>
    /// Sum over the four reward placements: two gold ads and one restart ad on a day make 3 here.
    /// </summary>
    public Dictionary<DateTime, int> watchRewardAdDic { get; set; } = [];

    public int watchInter_GameOver { get; set; }

    public int watchInter_OpenApp { get; set; }

    public int watchInter_Other { get; set; }

    public Dictionary<DateTime, int> watchInterDic { get; set; } = [];

    /// <summary>
    /// Turns the switch on and never off. LevelsData.SetCurLevel passes the outcome of a level
    /// comparison each time, and a false there leaves ads unlocked.
    /// </summary>
    public void SetShowInter(bool show)
    {
        if (show && !showInter) showInter = Changed(true);
    }

    public void SetShowBanner(bool show)
    {
        if (show && !showBanner) showBanner = Changed(true);
    }

    public void AddNoShowInterCount() => noshowInterCount = Changed(Counts.Add(noshowInterCount, 1));

    public void AddInterAdCount() => interAdCount = Changed(Counts.Add(interAdCount, 1));

    public void AddRewardAdCount() => rewardAdCount = Changed(Counts.Add(rewardAdCount, 1));

    /// <summary>
    /// Raises three numbers for one ad: the gold total, today's gold count and today's count of
    /// rewarded ads. rewardAdCount is not among them.
    /// </summary>
    public void AddWatchRewardAdGold()
    {
        watchRewardAd_Gold = Counts.Add(watchRewardAd_Gold, 1);
        AddTodayReward(watchRewardAd_GoldDic);
    }

    public void AddWatchRewardAdRestart()
    {
        watchRewardAd_Restart = Counts.Add(watchRewardAd_Restart, 1);
        AddTodayReward(watchRewardAd_RestartDic);
    }

    public void AddWatchRewardAdAdHelp()
    {
        watchRewardAd_AdHelp = Counts.Add(watchRewardAd_AdHelp, 1);
        AddTodayReward(watchRewardAd_AdHelpDic);
    }

    public void AddWatchRewardAdOhter()
    {
        watchRewardAd_Ohter = Counts.Add(watchRewardAd_Ohter, 1);
        AddTodayReward(watchRewardAd_OhterDic);
    }

    /// <summary>
    /// Interstitials have no daily count by placement, so this goes straight to AddToday with the
    /// shared dictionary.
    /// </summary>
    public void AddWatchInterGameOver()
    {
        watchInter_GameOver = Counts.Add(watchInter_GameOver, 1);
        AddToday(watchInterDic);
    }

    public void AddWatchInterOpenApp()
    {
        watchInter_OpenApp = Counts.Add(watchInter_OpenApp, 1);
        AddToday(watchInterDic);
    }

    public void AddWatchInterOther()
    {
        watchInter_Other = Counts.Add(watchInter_Other, 1);
        AddToday(watchInterDic);
    }

    /// <summary>
    /// Keeps the placement's day and the overall day in step; a new reward placement needs this
    /// call rather than AddToday.
    /// </summary>
    private void AddTodayReward(Dictionary<DateTime, int> placement)
    {
        AddToday(placement);
        AddToday(watchRewardAdDic);
    }

    /// <summary>
    /// A day without an entry counts from 0, so its first ad stores 1. Earlier days stay in the
    /// dictionary.
    /// </summary>
    private void AddToday(Dictionary<DateTime, int> counts)
    {
        // Read once, so that the count is fetched and stored under the same day even when midnight
        // passes between.
        var today = DateHelper.GetToday();
        counts[today] = Changed(Counts.Add(counts.GetValueOrDefault(today), 1));
    }
}
