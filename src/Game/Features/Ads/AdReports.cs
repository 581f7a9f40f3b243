/*
 * Counts shown ads and reports first-day milestones from them. Init ties two paths to the
 * callbacks of AdsMgr: a showing raises a count in GameData and may report the new total, while
 * revenue leads to a comparison of the lifetime value with the thresholds of GameAdMgr.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The milestones of a player's first day that come from ads.</summary>
public static class AdReports
{
    extension(GameReportHelper)
    {
        /// <summary>Once in a run of the program.</summary>
        public static void Init()
        {
            // The amount passed in is ignored; the check reads m_LifeTimeValue, which must already
            // include this showing.
            AdsMgr.S.onAdRevenue += _ => CheckReportFirstDayRevenue();
            AdsMgr.S.onAdShow += TryAddAdShow;
        }

        public static void TryAddAdShow(AdType adType)
        {
            Log.logGreen("AddCount" + adType);
            // Returns before the report too, since a banner leaves the total unchanged and would
            // send the same milestone again.
            if (adType == AdType.Banner) return;
            if (adType == AdType.Reward) SaveDataMgr.S.GetGameData().AddRewardAdCount();
            else SaveDataMgr.S.GetGameData().AddInterAdCount();
            ReportEventInsertAndReward();
        }

        public static void ReportEventInsertAndReward()
        {
            if (!GameUtility.IsFirstDay()) return;
            var player = SaveDataMgr.S.GetGameData();
            var total = player.interAdCount + player.rewardAdCount;
            Log.logRed("allAdCount " + total);
            // Two reward ads and one other make 3 and send Value_01_3; a ninth ad sends nothing.
            if (total is >= 3 and <= 8) EventReportMgr.Report($"Value_01_{total}");
        }

        /// <summary>A threshold that was passed is reported again with every further ad of the day.</summary>
        public static void CheckReportFirstDayRevenue()
        {
            var ltv = AdsMgr.S.m_LifeTimeValue;
            Log.logCyan("ltv" + ltv);
            if (!GameUtility.IsFirstDay()) return;
            var top10 = GameAdMgr.S.GetAdRevenueThreshold(10);
            Log.logCyan("threshold" + top10);
            // A threshold of 0 or less turns its check off. The three checks are independent: with
            // thresholds 3, 2 and 1, a value of 3.5 sends all three events.
            if (top10 > 0 && ltv >= top10) EventReportMgr.Report(GameReportEvents.AdLTV_OneDay_Top10Percent);
            if (GameAdMgr.S.GetAdRevenueThreshold(20) is > 0 and var top20 && ltv > top20) EventReportMgr.Report(GameReportEvents.AdLTV_OneDay_Top20Percent);
            if (GameAdMgr.S.GetAdRevenueThreshold(30) is > 0 and var top30 && ltv > top30) EventReportMgr.Report(GameReportEvents.AdLTV_OneDay_Top30Percent);
        }
    }
}
