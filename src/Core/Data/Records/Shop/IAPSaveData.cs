using System.Globalization;
using ZendaFramework;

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

    /// <summary>Of the purchases that have begun and not ended, by shop id.</summary>
    public Dictionary<int, SavedOrder> orders { get; set; } = [];

    public DateTime LastPurchaseTime
    {
        get => lastPurchaseTime;
        set => lastPurchaseTime = Changed(value);
    }

    public int GetBuyCount(int shopId) => purchaseRecord.GetValueOrDefault(shopId);

    /// <summary>Counts a purchase; the count only matters for the first one of an entry.</summary>
    public void AddBuyRecord(int shopId, int count)
    {
        if (!purchaseRecord.TryAdd(shopId, count)) purchaseRecord[shopId] = Counts.Add(purchaseRecord[shopId], 1);
        SetDataDirty();
    }

    public void AddTotalPurchasePrice(float price) => totalPurchasePrice += Changed(price);

    public void AddTotalPurchaseTimes() => totalPurchaseTimes = Changed(Counts.Add(totalPurchaseTimes, 1));

    public void AddChargeData(ChargeData purchase) => chargeDatas.Add(Changed(purchase));

    public bool HasPurchase(string transactionId) => chargeDatas.Exists(charge => charge.transactionID == transactionId);

    public float GetTotalPurchasePrice() => totalPurchasePrice;

    /// <summary>What was bought most often; of equals, what was bought first.</summary>
    public (string id, int count) GetMaxChargeData() => chargeDatas.CountBy(charge => charge.id).OrderByDescending(pack => pack.Value)
        .Select(pack => (pack.Key.ToString(CultureInfo.InvariantCulture), pack.Value)).FirstOrDefault(("", 0));

    /// <summary>Keeps a copy, which later picks do not change.</summary>
    public void SetOrder(int shopId, SavedOrder order) => orders[shopId] = Changed(new SavedOrder { group = order.group, picks = [.. order.picks] });

    public SavedOrder? TakeOrder(int shopId) => orders.Remove(shopId, out var order) ? Changed(order) : null;

    /// <summary>Whether ads are removed is told by an item, so this only asks for a save.</summary>
    public void SetRemoveAd(bool isRemove) => SetDataDirty();

    public void ResetChargeData()
    {
        chargeDatas.Clear();
        SetDataDirty();
    }

    public void ClearBuyRecord()
    {
        purchaseRecord.Clear();
        SetDataDirty();
    }
}
