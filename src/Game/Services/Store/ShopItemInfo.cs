using System.Globalization;
using TableDataConfig;

namespace MainGame;

/// <summary>Something that can be bought, with its product. One whose product is unknown cannot be bought.</summary>
public sealed class ShopItemInfo
{
    private const string NotSold = "-1";

    public ShopItemInfo(int id, ProductDataConfigClass? product)
    {
        this.id = id;
        if (product == null) return;
        storeKey = product.storeKey_an == NotSold ? "" : product.storeKey_an;
        adjust = product.adjustToken_an;
        productType = product.ProductType;
        maxBuyCount = product.buyCountLimit;
        reward = [.. Enumerable.Range(0, product.reward.GetLength(0)).Select(row => ReadRow(product.reward, row))];
        price = product.price;
        oldPrice = product.oldPrice;
        displayPrice = Display(price);
        displayOldPrice = Display(oldPrice);
    }

    public int id { get; }

    /// <summary>The store's name for the product; empty when it is not sold.</summary>
    public string storeKey { get; } = "";

    /// <summary>The attribution service's token for a purchase of it.</summary>
    public string adjust { get; } = "";

    /// <summary>A <see cref="ProductKind"/>.</summary>
    public int productType { get; }

    /// <summary>How often a player may buy it; negative for no limit.</summary>
    public int maxBuyCount { get; }

    /// <summary>Item id and count of each thing it holds.</summary>
    public int[][] reward { get; } = [];

    /// <summary>In US dollars.</summary>
    public float price { get; }

    /// <summary>The price before the discount; 0 without one.</summary>
    public float oldPrice { get; }

    /// <summary>The price of the tables. What the player is told is <see cref="StorePrice"/>.</summary>
    public string displayPrice { get; } = "";

    public string displayOldPrice { get; } = "";

    public string StorePrice => OutsideServices.Store.GetProduct(this)?.PriceText ?? displayPrice;

    public bool once => maxBuyCount == 1;

    /// <summary>What reports name as the source of items that came with it.</summary>
    public int Reason => int.TryParse(storeKey, CultureInfo.InvariantCulture, out var key) ? key : 0;

    public bool IsIAPItem() => storeKey.Length > 0;

    public int GetBuyCount() => SaveDataMgr.S.GetData<IAPSaveData>().GetBuyCount(id);

    public bool IsCanBuy() => maxBuyCount < 0 || GetBuyCount() < maxBuyCount;

    public bool HasGot() => GetBuyCount() > 0;

    /// <summary>How many of an item it holds.</summary>
    public int CountOf(int itemId) => reward.Where(row => row.Length == 2 && row[0] == itemId).Sum(row => row[1]);

    private static int[] ReadRow(int[,] rewards, int row) => [.. Enumerable.Range(0, rewards.GetLength(1)).Select(column => rewards[row, column])];

    private static string Display(float price) => "$" + price.ToString(CultureInfo.InvariantCulture);
}
