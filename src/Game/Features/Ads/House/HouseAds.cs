/*
 * Serves the game's own cards through IAdService, so the caller loads, shows and listens as with a
 * paid service. Load marks a unit as loaded, and Show uses that mark up: a banner opens
 * HouseBannerPanel, another format a HouseCardPanel. Outcomes go out through Told, handed to
 * ThreadMgr except when a card closes, which is told directly.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The game's own cards in place of paid ads: short, without a network and without earnings. There is always one for a reward;
/// those that interrupt the player come only where the settings ask for them.
/// </summary>
public sealed class HouseAds : IAdService
{
    private static readonly AdImpression Unpaid = new(0, "house", "exact");

    private readonly HashSet<string> loaded = [];
    private readonly HashSet<string> banners = [];
    /// <summary>
    /// One flag for all units: while a card is open, IsReady is false even for a loaded one.
    /// </summary>
    private bool isCardShowing;

    public event Action<AdNews>? Told;

    public bool HasBanners => AdSettings.S.houseBanners;

    public bool HasInterstitials => AdSettings.S.houseInterstitials;

    public bool AdsExpire => false;

    public string UserId { get; set; } = "";

    public void Start(AdServiceSetup setup, Action started) => Later(started);

    public void Load(AdType format, string unit) => Later(() =>
    {
        // A banner needs CreateBanner for the same unit before this runs; a reward is filled by
        // the default arm, whatever the settings say.
        var isFilled = format switch
        {
            AdType.Banner => HasBanners && banners.Contains(unit),
            AdType.Interstitial => HasInterstitials,
            _ => true,
        };
        if (isFilled) loaded.Add(unit);
        Told?.Invoke(isFilled ? new(AdSignal.Loaded, format, unit) : new(AdSignal.LoadFailed, format, unit, "no fill"));
    });

    public bool IsReady(AdType format, string unit) => !isCardShowing && loaded.Contains(unit);

    public void Show(AdType format, string unit)
    {
        // The mark goes before anything opens, so the unit needs another Load even if its card
        // fails to open.
        loaded.Remove(unit);
        if (format != AdType.Banner)
        {
            ShowCard(format, unit).Forget();
            return;
        }
        UIMgr.S.OpenTopPanel<HouseBannerPanel>();
        TellLater(new(AdSignal.RevenuePaid, format, unit, Impression: Unpaid));
    }

    public void RequestBid(string slot, int width, int height, Action<BannerBid> answered) => Later(() => answered(new(null, "no bidder")));

    public void CreateBanner(BannerSetup banner) => banners.Add(banner.Unit);

    public void HideBanner(string unit) => UIMgr.S.ClosePanel<HouseBannerPanel>();

    private static void Later(Action action) => ThreadMgr.S.RunOnMainThread(action);

    private void TellLater(AdNews news) => Later(() => Told?.Invoke(news));

    private async Task ShowCard(AdType format, string unit)
    {
        // Set before the wait, so that no other unit counts as ready while the panel is still
        // opening.
        isCardShowing = true;
        if (await HouseCardPanel.Open(isSeen => OnCardClosed(format, unit, isSeen)) == null)
        {
            isCardShowing = false;
            TellLater(new(AdSignal.DisplayFailed, format, unit, "the card did not open"));
            return;
        }
        TellLater(new(AdSignal.Displayed, format, unit));
        TellLater(new(AdSignal.RevenuePaid, format, unit, Impression: Unpaid));
    }

    /// <summary>The card has let a frame pass already, unless the program is ending.</summary>
    private void OnCardClosed(AdType format, string unit, bool isSeen)
    {
        // Cleared before the news goes out, so a listener that asks IsReady in response is not
        // refused because of this card.
        isCardShowing = false;
        try
        {
            if (isSeen && format == AdType.Reward) Told?.Invoke(new(AdSignal.Rewarded, format, unit));
        }
        finally
        {
            // Hidden follows Rewarded and is sent even if a listener throws there; otherwise
            // whoever waits for the end of the ad would not hear of it.
            Told?.Invoke(new(AdSignal.Hidden, format, unit));
        }
    }
}
