using ZendaFramework;

namespace MainGame;

/// <remarks>Ads that come unasked: after a level, at a restart, and when the player returns to a window that he had put away.</remarks>
public sealed partial class GameAdMgr
{
    private const int LevelPassScene = 0, HotStartScene = 1;
    private const double HotStartMinutes = 1;

    private readonly InterCaps caps = new();
    private DateTime lastFullScreenAd;
    private DateTime? pauseTime;

    /// <summary>A pause now would be the doing of an ad or of the store, and no absence of the player.</summary>
    private bool isPausedByAd;

    public bool CanShowInter(int level)
    {
        var seconds = caps.GetSeconds(level);
        Log.Log_AD($"inter cap seconds:{seconds}");
        return SaveDataMgr.S.GetGameData().showInter && !GameIAPMgr.S.IsRemovedAd() && (DateHelper.GetNow() - lastFullScreenAd).TotalSeconds > seconds;
    }

    /// <summary>Shows an interstitial if the player may be interrupted. The caller goes on either way.</summary>
    /// <param name="scene">0 after a level, 1 at a hot start, 3 at a restart.</param>
    /// <param name="level">Only for the reports.</param>
    /// <param name="callback">Called at once when one shows.</param>
    public bool ShowInter(int scene, int level, Action? callback = null)
    {
        if (adshow || !CanShowInter(scene == LevelPassScene ? Level - 1 : Level)) return false;
        WakeUnits(AdType.Interstitial, Define.inter0);
        ReportInter(scene, "prepare");
        if (!AdsMgr.S.ShowInter(Define.inter0, level)) return false;
        lastFullScreenAd = DateHelper.GetNow();
        ReportInter(scene, "show");
        BeginFullScreenAd();
        callback?.Invoke();
        BeginNoAdsOffers();
        return true;
    }

    public void SetLastFullAdClose()
    {
        lastFullScreenAd = DateHelper.GetNow();
        Log.Log_AD("set last full ad close");
    }

    /// <summary>An outside screen takes over, and coming back from it is no hot start.</summary>
    public void SetTemporaryAdPause() => isPausedByAd = true;

    /// <summary>That screen has closed. It may never have paused the program, and the next real hot start is to count.</summary>
    public void EndTemporaryAdPause() => isPausedByAd = false;

    private static void ReportInter(int scene, string step)
    {
        if (scene == LevelPassScene) AdReportEvents.Report($"pass_level_interstitial_ad_{step}");
        else if (scene == HotStartScene) AdReportEvents.Report($"hot_start_interstitial_ad_{step}");
    }

    /// <summary>How long an offer to play without ads lasts.</summary>
    internal static int GetOfferHours(int offer) => offer == ShopModel.FinalNoAdsId ? 48 : 72;

    /// <summary>A player is offered peace only once he has been disturbed. Each countdown runs once.</summary>
    private static void BeginNoAdsOffers()
    {
        var shop = PlayerArchitecture.S.GetModel<ShopModel>();
        var offers = SaveDataMgr.S.GetData<ShopData>();
        Begin(shop.GetNoAdsGroupId());
        var final = shop.GetFinalNoadsStoreId();
        if (shop.BoughtNoads() && GameIAPMgr.S.iapSaveData.GetBuyCount(final) < 1 && !shop.BuyedNoAds()) Begin(final);

        void Begin(int offer) => offers.SetLimitEndTime(offer, GetOfferHours(offer));
    }

    private void OnAppPause(bool paused)
    {
        Log.Log_Game($"game pause : {paused} pause by ad : {isPausedByAd}");
        if (paused)
        {
            pauseTime = DateHelper.GetNow();
            Log.Log_Game($"App paused at: {pauseTime}");
            return;
        }
        var awaySince = isPausedByAd || adshow || ShareSystem.InSharing ? null : pauseTime;
        (isPausedByAd, pauseTime) = (false, null);
        if (awaySince is { } since) OnPlayerBack((DateHelper.GetNow() - since).TotalMinutes);
    }

    private void OnPlayerBack(double minutes)
    {
        Log.Log_Game($"App resumed, pause duration: {minutes} minutes");
        if (minutes < HotStartMinutes)
        {
            Log.Log_Game("Not showing inter ad - pause duration < 1 minute");
            return;
        }
        ShowInter(HotStartScene, Level);
        // It is counted whether or not one came.
        SaveDataMgr.S.GetGameData().AddWatchInterOpenApp();
    }
}
