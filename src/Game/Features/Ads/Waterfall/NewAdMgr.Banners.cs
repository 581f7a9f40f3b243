using ZendaFramework;

namespace MainGame;

public sealed partial class NewAdMgr
{
    private AdSerialLoadHandler<MaxBanner>? banners;
    private int bannerTimerId = -1;

    /// <summary>The banner that is really on the screen. Panels make room for it, and for no banner that is only wanted.</summary>
    public MaxBanner? showingBanner
    {
        get;
        private set
        {
            var changesRoom = field == null != (value == null);
            field = value;
            if (changesRoom) EnumEventSystem.S.Send(EventID.OnBannerChange);
        }
    }

    public void ShowBanner()
    {
        if (!isInited || banners?.ReadyAd(0) is not { } banner) return;
        if (showingBanner != banner) showingBanner?.HideAd();
        showingBanner = banner;
        banner.ShowAd();
    }

    public void HideBanner()
    {
        if (showingBanner is not { } banner) return;
        showingBanner = null;
        banner.HideAd();
        Log("new ad hide banner");
    }

    public void LoadBannerSerial(AdLoadScenario scenario)
    {
        InitBannerSerial();
        Log("load banner serial");
        banners?.StartLoad(scenario);
    }

    /// <summary>A screen that wants a banner does not wait for the next refresh, which would shrink it under the player's hand.</summary>
    internal void LoadMissingBanner()
    {
        if (bannerTimerId != -1 && showingBanner == null) LoadBannerSerial(AdLoadScenario.AdConsumed);
    }

    public void StartRefreshBanner()
    {
        if (bannerTimerId != -1 || !OutsideServices.Ads.HasBanners) return;
        Log("start refresh banner");
        bannerTimerId = Timer.S.Post2Really(_ => LoadBannerSerial(AdLoadScenario.TimerCheck), veskCloudData.bannerRefreshTime, -1);
    }

    private void InitBannerSerial()
    {
        if (banners != null || !OutsideServices.Ads.HasBanners) return;
        banners = BuildFixedQueue(AdType.Banner, AdSettings.S.bannerUnits, () => new MaxBanner { RefreshesItself = false });
        AbstractPanel.IsBannerShowing = static () => S.showingBanner != null;
    }
}
