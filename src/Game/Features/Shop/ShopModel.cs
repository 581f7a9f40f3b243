using ZendaFramework;

namespace MainGame;

/// <summary>Which offers the player may see.</summary>
public sealed partial class ShopModel : IModel
{
    /// <summary>The shop's entry for a time without ads, as part of a group of offers.</summary>
    public const int NoAdsGroupId = 48;

    /// <summary>The entry for no ads ever again.</summary>
    public const int FinalNoAdsId = 49;

    /// <summary>The same with coins, at a special price.</summary>
    public const int SpecialNoAdsId = 0;

    private const int StarterId = 2;
    private const int AdvancedId = 35;

    /// <summary>Other offers wait for these while the starter pack has not been bought.</summary>
    public bool NoAdsOffersComeFirst => CanBuyStarter() && (NewLimitShopCanShow() || IsForeverNoAdsCanShow());

    private static ShopData Shop => SaveDataMgr.S.GetData<ShopData>();

    public void OnInit() => EnumEventSystem.S.Register(EventID.UseCoin, OnUseCoin);

    public void OnDeinit() => EnumEventSystem.S.UnRegister(EventID.UseCoin, OnUseCoin);

    public int GetNoAdsGroupId() => NoAdsGroupId;

    public int GetFinalNoadsStoreId() => FinalNoAdsId;

    /// <summary>The player has once bought the time without ads, whether or not it still runs.</summary>
    public bool BoughtNoads() => IsBought(NoAdsGroupId);

    /// <summary>The special price for no ads is not offered any more.</summary>
    public bool LimitShopCanShow() => Switches.LimitShopOpen && CanBuy(SpecialNoAdsId) && !BuyedNoAds();

    public bool BuyedNoAds() => SaveDataMgr.S.GetData<ItemData>().BuyedNoAds();

    /// <summary>The time without ads is offered once, for a limited time.</summary>
    public bool NewLimitShopCanShow() => Runs(NoAdsGroupId) && !BoughtNoads() && !IsBought(FinalNoAdsId) && !BuyedNoAds();

    /// <summary>Whoever has bought a time without ads can have it for ever.</summary>
    public bool IsForeverNoAdsCanShow() => Runs(FinalNoAdsId) && BoughtNoads() && !IsBought(FinalNoAdsId) && !BuyedNoAds();

    public bool CanBuyStarter() => CanBuy(StarterId);

    /// <summary>The starter pack may open by itself: its player knows what is in it.</summary>
    public bool IsCanPopStarter() => CanBuyStarter() && SaveDataMgr.S.GetData<GuideData>().IsComplete("guide_propShuffle");

    /// <summary>The starter pack has its place on the home screen when the offers without ads are over.</summary>
    public bool IsCanShowStarter() =>
        CanBuyStarter() && (HasEnded(NoAdsGroupId) || HasEnded(FinalNoAdsId) || !CanBuy(NoAdsGroupId) || !CanBuy(FinalNoAdsId));

    public bool IsCanShowAdvanced() => CanBuy(AdvancedId);

    private static bool CanBuy(int shopId) => GameIAPMgr.S.GetShopItemInfoById(shopId)?.IsCanBuy() == true;

    private static bool IsBought(int shopId) => SaveDataMgr.S.GetData<IAPSaveData>().GetBuyCount(shopId) > 0;

    private static bool Runs(int offer) => DateHelper.GetNow() < Shop.GetLimitEndTime(offer);

    private static bool HasEnded(int offer) => Shop.endTimeMap.ContainsKey(offer) && !Runs(offer);
}
