namespace MainGame;

/// <summary>Every purchase that was completed.</summary>
public sealed class IAPSaveData : IDataClass
{
    /// <summary>How often each entry of the shop was bought.</summary>
    public Dictionary<int, int> purchaseRecord { get; set; } = [];

    public float totalPurchasePrice { get; set; }

    public int totalPurchaseTimes { get; set; }

    /// <summary>The purchases, the oldest first.</summary>
    public List<ChargeData> chargeDatas { get; set; } = [];

    public DateTime lastPurchaseTime { get; set; }

    public DateTime LastPurchaseTime
    {
        get => lastPurchaseTime;
        set => lastPurchaseTime = Changed(value);
    }

    public int GetBuyCount(int shopId) => purchaseRecord.GetValueOrDefault(shopId);

    /// <summary>Counts a purchase; the count only matters for the first one of an entry.</summary>
    public void AddBuyRecord(int shopId, int count)
    {
        if (!purchaseRecord.TryAdd(shopId, count) && purchaseRecord[shopId] < int.MaxValue) purchaseRecord[shopId]++;
        SetDataDirty();
    }

    public void AddTotalPurchasePrice(float price) => totalPurchasePrice += Changed(price);

    public void AddTotalPurchaseTimes() => totalPurchaseTimes = Changed(totalPurchaseTimes + 1);

    public void AddChargeData(ChargeData purchase) => chargeDatas.Add(Changed(purchase));

    public bool HasPurchase(string transactionId) => chargeDatas.Exists(charge => charge.transactionID == transactionId);

    public float GetTotalPurchasePrice() => totalPurchasePrice;

    public void ClearBuyRecord()
    {
        purchaseRecord.Clear();
        SetDataDirty();
    }
}
