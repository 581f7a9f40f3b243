/*
 * Adds to the shared full-screen course a level report for each booked showing and, when a showing
 * fails, a report followed by another load.
 */
namespace MainGame;

/// <summary>An ad between two levels.</summary>
public sealed class MaxInterstitial : FullScreenAd
{
    protected override void OnPaid(double revenue)
    {
        base.OnPaid(revenue);
        AdReportEvents.Report(AdReportEvents.game_interstitial_ad_show, ("platform", ReportedPlatform), ("Level_Num", AdsMgr.S.interShowLevel));
    }

    protected override void OnDisplayFailed(string error)
    {
        ReportShowFailed("Interstitial", error);
        LoadAnother();
    }
}
