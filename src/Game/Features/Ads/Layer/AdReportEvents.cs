/*
 * Holds the event names of the ad layer and the one method that sends them, so callers pass a
 * constant and name-value pairs and need not choose a service.
 */
namespace MainGame;

/// <summary>The events of the ad layer. They go to the main analytics service only.</summary>
public static class AdReportEvents
{
    /// <summary>
    /// With nameof the text sent is the member's own name, so renaming a constant also renames the
    /// event in analytics.
    /// </summary>
    public const string game_reward_ad_prepare = nameof(game_reward_ad_prepare);
    public const string game_reward_ad_show = nameof(game_reward_ad_show);
    public const string game_interstitial_ad_prepare = nameof(game_interstitial_ad_prepare);
    public const string game_interstitial_ad_show = nameof(game_interstitial_ad_show);
    public const string ad_impression_revenue = nameof(ad_impression_revenue);
    public const string ad_all_show_failed = nameof(ad_all_show_failed);
    public const string ad_reload_failed_max = nameof(ad_reload_failed_max);
    public const string ad_load_failed = nameof(ad_load_failed);
    public const string ad_show_failed = nameof(ad_show_failed);
    public const string IntLoadOver_1_fail = nameof(IntLoadOver_1_fail);
    public const string IntLoadOver_2_fail = nameof(IntLoadOver_2_fail);
    public const string IntLoadOver_3_fail = nameof(IntLoadOver_3_fail);
    public const string RewLoadOver_1_fail = nameof(RewLoadOver_1_fail);
    public const string RewLoadOver_2_fail = nameof(RewLoadOver_2_fail);
    public const string RewLoadOver_3_fail = nameof(RewLoadOver_3_fail);
    public const string ad_request = nameof(ad_request);
    public const string ad_loaded = nameof(ad_loaded);
    public const string ad_show = nameof(ad_show);
    /// <summary>
    /// Here the text differs from the member name: ad_click is sent as game_ad_click.
    /// </summary>
    public const string ad_click = "game_ad_click";
    public const string ad_close = "game_ad_close";

    /// <summary>
    /// Parameter names must differ within one call, as ToDictionary throws on a duplicate; with no
    /// parameters an empty dictionary is sent.
    /// </summary>
    internal static void Report(string eventName, params (string, object?)[] parameters) =>
        EventReportMgr.S.ReportEvent(eventName, parameters.ToDictionary(), EventPlatform.Firebase, single: false);
}
