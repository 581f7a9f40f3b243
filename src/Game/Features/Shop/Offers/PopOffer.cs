using ZendaFramework;

namespace MainGame;

/// <summary>An offer that may come by itself: when it is due, and its popup.</summary>
/// <param name="MarkSeen">Takes the red dot from its tile.</param>
internal sealed record PopOffer(Func<bool> IsDue, PopOffer.Opener Open, Action? MarkSeen = null)
{
    public delegate void Opener(Action<AbstractPanel>? whenOpen, params object?[] args);

    /// <summary>The popup for a player who lacks coins.</summary>
    public Opener OpenOnDemand { get; private init; } = Open;

    public static bool IsCartDue => IsEnabled(FeatureDefine.ShoppingCart) && SaveDataMgr.S.GetData<ShoppingCartData>().CanBuy();

    public static bool IsTreasureDue => IsEnabled(FeatureDefine.EndlessTreasure);

    private static PlayerArchitecture Root => PlayerArchitecture.S;

    private static ShopModel Shop => Root.GetModel<ShopModel>();

    /// <param name="popId">Its id in the table of offers.</param>
    public static PopOffer? Find(int popId) => popId switch
    {
        1 => new(Shop.LimitShopCanShow, Show<LimitNoAdsPanel>, SeeNoAds),
        2 => new(Shop.IsCanPopStarter, Show<StarterPanel>, () => Shop.starterRedPoint = false),
        3 => new(Shop.IsShowTodayTourGift, Show<TourGiftPanel>, () => Shop.tourGiftRedPoint = false),
        4 => new(() => IsTreasureDue, Show<EndlessBoxPanel>, () => Shop.endlessBoxRedPoint = false),
        5 => new(() => IsCartDue, Show<ShoppingCartPanel>, () => Shop.shoppingCartRedPoint = false),
        6 => new(Shop.NewLimitShopCanShow, Show<LimitedTimeNewPanel>, SeeNoAds) { OpenOnDemand = Show<LimitedMulPanel> },
        7 => new(Shop.IsForeverNoAdsCanShow, Show<LimitedTimePanel>, SeeNoAds),
        8 => Holiday(Root.GetModel<TemporaryEventsModel>().IsCanShowStPatricksDayBudle, Show<StPatricksDayPanel>),
        9 => Holiday(Root.GetSystem<FoolDaySystem>().CanShow, Show<FoolDayPackPanel>),
        10 => Holiday(Root.GetSystem<EasterBasketSystem>().CanShow, Show<EasterBasketPanel>),
        11 => Holiday(Root.GetModel<TemporaryEventsModel>().IsCanShowOnceDayBudle, Show<OnceDayPanel>),
        _ => null,
    };

    private static PopOffer Holiday(Func<bool> isOn, Opener open) => new(() => isOn() && CustomExtensions.GetInternetState(), open);

    private static bool IsEnabled(FeatureDefine feature) => Root.GetSystem<FeatureSystem>().IsEnabled(feature);

    private static void SeeNoAds() => Shop.limitShopRedPoint = false;

    private static void Show<T>(Action<AbstractPanel>? whenOpen, object?[] args) where T : AbstractPanel => UIMgr.S.OpenPanel<T>(whenOpen, args);
}
