using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The catalogue of the shop, and the one way to buy something of it.</summary>
public sealed class GameIAPMgr : TSingleton<GameIAPMgr>
{
    private const int Cancelled = 1;
    private const int Offline = 2;

    private readonly Dictionary<int, ShopItemInfo> configs = [];
    private DateTime clickTime;
    private bool isBuying;

    private static IStore Store => OutsideServices.Store;

    public override void OnSingletonInit()
    {
        var products = TableMgr.S.tableCfg.GetDataConfig<ProductDataConfig>();
        foreach (var entry in TableMgr.S.tableCfg.GetDataConfig<ShopDataConfig>().data.Values)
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

    /// <summary>The player has bought that no ad comes by itself.</summary>
    public bool IsRemovedAd() => SaveDataMgr.S.GetData<ItemData>().BuyedNoAds();

    /// <summary>The seconds since the player last wanted to buy something.</summary>
    public double GetBuyTime() => (DateHelper.GetNow() - clickTime).TotalSeconds;

    /// <summary>Lets the player buy something and hands it out. What is not sold, or cannot be bought offline, leaves the caller without an answer.</summary>
    /// <param name="callback">Hears whether it was bought, when the player has it already.</param>
    public void Buy(int shopId, Action<bool>? callback = null)
    {
        if (GetShopItemInfoById(shopId) is not { } item)
        {
            Log.e($"There is nothing with the id {shopId} in the shop.");
            return;
        }
        EventReportMgr.S.ReportEventByConfig("prop_pack_purchase", new()
        {
            ["pack_id"] = item.storeKey,
            ["coin_num"] = PlayerArchitecture.S.GetModel<ItemModel>().GetCoinNum(),
            ["amount"] = item.price,
            ["currency"] = Store.Currency,
            ["pop_up"] = UIMgr.S.FindPanel<ShopPanel>()?.OpenType ?? 1,
        });
        clickTime = DateHelper.GetNow();
        if (!CustomExtensions.GetInternetState()) UIMgr.S.OpenTopPanel<IAPTipPanel>(Offline);
        else if (!item.IsIAPItem()) Log.i($"非内购购买: {shopId}");
        else if (!isBuying) BuyInStore(item, callback).Forget();
    }

    private async Task BuyInStore(ShopItemInfo item, Action<bool>? callback)
    {
        isBuying = true;
        StorePurchase? purchase;
        try
        {
            purchase = await Store.Buy(item);
        }
        finally
        {
            isBuying = false;
        }
        if (purchase != null) IAPHandlerController.HandlePurchaseSuccess(purchase, notRestore: true);
        else UIMgr.S.OpenTopPanel<IAPTipPanel>(Cancelled);
        callback?.Invoke(purchase != null);
    }
}
