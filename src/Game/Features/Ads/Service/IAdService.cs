namespace MainGame;

/// <summary>
/// Whoever supplies the ads. It answers in a later frame or on another thread, never inside the call: the reward's callback is
/// stored only after <see cref="Show"/> has returned.
/// </summary>
public interface IAdService
{
    /// <summary>News of every unit; each listener picks its own.</summary>
    event Action<AdNews>? Told;

    /// <summary>Without banners none is asked for, and the game never wants one.</summary>
    bool HasBanners { get; }

    bool HasInterstitials { get; }

    /// <summary>A loaded ad is a bid, which does not hold for ever.</summary>
    bool AdsExpire { get; }

    string UserId { get; set; }

    void Start(AdServiceSetup setup, Action started);

    void Load(AdType format, string unit);

    bool IsReady(AdType format, string unit);

    void Show(AdType format, string unit);

    /// <summary>Asks the outside bidder what it offers for a banner of that size.</summary>
    void RequestBid(string slot, int width, int height, Action<BannerBid> answered);

    /// <summary>The banner begins hidden.</summary>
    void CreateBanner(BannerSetup banner);

    void HideBanner(string unit);
}

public sealed record AdServiceSetup(string Key, string BidderAppId, IReadOnlyDictionary<string, string> Parameters);

/// <summary>The bidder's offer, or why there is none.</summary>
public sealed record BannerBid(object? Response, object? Error);

/// <summary>A banner in the middle of the upper or lower edge, on a clear ground.</summary>
public sealed record BannerSetup(string Unit, bool IsAtTop, bool RefreshesItself, BannerBid Bid, IReadOnlyDictionary<string, string> Parameters);
