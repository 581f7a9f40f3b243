using ZendaFramework;

namespace MainGame;

/// <summary>An offer that may come by itself: when it is due, and its popup.</summary>
/// <param name="MarkSeen">Takes the red dot from its tile.</param>
internal sealed record PopOffer(Func<bool> IsDue, PopOffer.Opener Open, Action? MarkSeen = null)
{
    public delegate void Opener(int position, int openType = 0, Action<AbstractPanel>? whenOpen = null);

    /// <summary>The popup for a player who lacks coins.</summary>
    public Opener OpenOnDemand { get; private init; } = Open;

    public static bool IsCartDue => IsEnabled(FeatureDefine.ShoppingCart) && SaveDataMgr.S.GetData<ShoppingCartData>().CanBuy();

    public static bool IsTreasureDue => IsEnabled(FeatureDefine.EndlessTreasure);

    private static PlayerArchitecture Root => PlayerArchitecture.S;

    private static ShopModel Shop => Root.GetModel<ShopModel>();

    /// <param name="popId">Its id in the table of offers.</param>
    public static PopOffer? Find(int popId) => popId switch
    {
        1 => new(Shop.LimitShopCanShow, OfferPanel.Open<LimitNoAdsPanel>, SeeNoAds),
        2 => new(Shop.IsCanPopStarter, OfferPanel.Open<StarterPanel>, () => Shop.starterRedPoint = false),
        3 => new(Shop.IsShowTodayTourGift, OfferPanel.Open<TourGiftPanel>, () => Shop.tourGiftRedPoint = false),
        4 => new(() => IsTreasureDue, (position, _, _) => EndlessBoxPanel.Open(position), () => Shop.endlessBoxRedPoint = false),
        5 => new(() => IsCartDue, (position, _, _) => ShoppingCartPanel.Open(position), () => Shop.shoppingCartRedPoint = false)
        {
            // Whoever lacks coins is shown the low group, whatever his purchases have led to.
            OpenOnDemand = (position, _, _) => ShoppingCartPanel.Open(position, ShoppingCartPanel.LowGroup),
        },
        6 => new(Shop.NewLimitShopCanShow, OfferPanel.Open<LimitedTimeNewPanel>, SeeNoAds) { OpenOnDemand = OfferPanel.Open<LimitedMulPanel> },
        7 => new(Shop.IsForeverNoAdsCanShow, OfferPanel.Open<LimitedTimePanel>, SeeNoAds),
        8 => Holiday(Root.GetModel<TemporaryEventsModel>().IsCanShowStPatricksDayBudle, OfferPanel.Open<StPatricksDayPanel>),
        9 => Holiday(Root.GetSystem<FoolDaySystem>().CanShow, OfferPanel.Open<FoolDayPackPanel>),
        10 => Holiday(Root.GetSystem<EasterBasketSystem>().CanShow, OfferPanel.Open<EasterBasketPanel>),
        11 => Holiday(Root.GetModel<TemporaryEventsModel>().IsCanShowOnceDayBudle, OfferPanel.Open<OnceDayPanel>),
        _ => null,
    };

    private static PopOffer Holiday(Func<bool> isOn, Opener open) => new(() => isOn() && CustomExtensions.GetInternetState(), open);

    private static bool IsEnabled(FeatureDefine feature) => Root.GetSystem<FeatureSystem>().IsEnabled(feature);

    private static void SeeNoAds() => Shop.limitShopRedPoint = false;
}
