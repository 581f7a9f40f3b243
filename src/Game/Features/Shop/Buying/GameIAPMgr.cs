using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The catalogue of the shop, and the one way to buy something of it.</summary>
public sealed partial class GameIAPMgr : TSingleton<GameIAPMgr>
{
    private readonly Dictionary<int, ShopItemInfo> configs = [];

    /// <summary>Shows ads even to a player who has bought that none come.</summary>
    public bool forceAd { get; set; }

    public IAPSaveData iapSaveData => SaveDataMgr.S.GetData<IAPSaveData>();

    private static IStore Store => OutsideServices.Store;

    private static IEnumerable<ShopDataConfigClass> Rows => TableMgr.S.tableCfg.GetDataConfig<ShopDataConfig>().data.Values;

    public override void OnSingletonInit()
    {
        var products = TableMgr.S.tableCfg.GetDataConfig<ProductDataConfig>();
        foreach (var entry in Rows)
        {
            var product = products.Get(entry.productId);
            if (product == null) Log.e($"ProductDataConfig not found:{entry.id}");
            configs[entry.id] = new ShopItemInfo(entry.id, product);
        }
    }

    public ShopItemInfo? GetShopItemInfoById(int id) => configs.GetValueOrDefault(id);

    /// <summary>Empty for what is not sold.</summary>
    public string GetStoreKeyById(int id) => GetShopItemInfoById(id)?.storeKey ?? "";

    public ShopItemInfo? GetShopInfoByStoreKey(string storeKey) => configs.Values.FirstOrDefault(item => item.IsIAPItem() && item.storeKey == storeKey);

    /// <summary>All that a store has to know of.</summary>
    public List<ShopItemInfo> GetPurchaseList() =>
        [.. Rows.Select(row => GetShopItemInfoById(row.productId)).OfType<ShopItemInfo>().Where(item => item.IsIAPItem())];

    public StoreProduct? GetStoreProduct(int shopId) => GetShopItemInfoById(shopId) is { } item ? Store.GetProduct(item) : null;

    /// <summary>The player has bought that no ad comes by itself.</summary>
    public bool IsRemovedAd() => !forceAd && SaveDataMgr.S.GetData<ItemData>().BuyedNoAds();

    public void DoRemoveAd(bool remove)
    {
        iapSaveData.SetRemoveAd(remove);
        if (remove) GameAdMgr.S.HideBanner();
    }

    /// <summary>Whatever has a limit can be bought again.</summary>
    public void CleanIAP() => iapSaveData.ClearBuyRecord();

    /// <summary>The catalogue is the same while a store reviews the game, so there is nothing to build again.</summary>
    public void ReInitAfterIOSChecking()
    {
    }

    /// <summary>No entry has a report of its own: see <see cref="PurchaseReports"/>.</summary>
    public void ReportEvent(int id)
    {
    }
}
