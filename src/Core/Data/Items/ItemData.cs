using ZendaFramework;

namespace MainGame;

/// <summary>
/// How much of every item the player owns and has used. Features change it through <see cref="ItemModel"/>; what runs before there is
/// one does it here.
/// </summary>
public sealed partial class ItemData : IDataClass
{
    private const int FirstCoins = 500;

    public Dictionary<int, int> itemMaps { get; set; } = [];

    /// <summary>All that was ever used.</summary>
    public Dictionary<int, int> itemUsedMaps { get; set; } = [];

    /// <summary>The same by local date.</summary>
    public Dictionary<DateTime, Dictionary<int, int>> itemUsedDateMaps { get; set; } = [];

    /// <summary>How often the player has got something. It never falls, whatever he uses, and what comes by itself does not count.</summary>
    public int gains { get; set; }

    /// <summary>Those among them that nobody got: they only put this save before one that the player has given up.</summary>
    public int unearnedGains { get; set; }

    /// <summary>The owned number; an item that was never asked for joins the record with 0.</summary>
    public int GetItemNum(int id)
    {
        TryAddItem(id);
        return itemMaps[id];
    }

    public bool ItemEnough(int id, int num) => GetItemNum(id) >= num;

    public bool BuyedNoAds() => itemMaps.GetValueOrDefault(ItemId.NoAds) > 0;

    public void AddItem(int id, int num, bool sendEvent = true, float multiple = 1, int method = ItemReason.None)
    {
        var before = GetItemNum(id);
        var now = itemMaps[id] = Changed(Counts.Add(before, (long)(num * multiple)));
        if (sendEvent) new ItemNumChange(id, before, now, multiple, method).Send();
        ItemHelper.ReportItemChange(id, before, now);
    }

    /// <summary>Takes items away, down to none. All of them count as used.</summary>
    public void RemoveItem(int id, int num)
    {
        var before = GetItemNum(id);
        var now = itemMaps[id] = Changed(Counts.Add(before, -(long)num));
        AddUsedItemMap(id, num);
        new ItemNumChange(id, before, now).Send();
        ItemHelper.ReportItemChange(id, before, now);
    }

    public void CountGain() => gains = Changed(Counts.Add(gains, 1));

    public void CountUnearned(long times) => (gains, unearnedGains) = Changed((Counts.Add(gains, times), Counts.Add(unearnedGains, times)));

    /// <summary>All that the player ever had of an item.</summary>
    public long CountEver(int id) => (long)itemMaps.GetValueOrDefault(id) + itemUsedMaps.GetValueOrDefault(id);

    public void ModifyItem(int id, int num, bool sendEvent)
    {
        var before = GetItemNum(id);
        itemMaps[id] = Changed(num);
        if (sendEvent) new ItemNumChange(id, before, num).Send();
    }

    public override void InitWithDefaultData() => AddItem(ItemId.Coin, FirstCoins);

    public override void OnDataLoadFinish()
    {
        foreach (var (id, count) in itemMaps)
            if (count < 0) itemMaps[id] = Changed(0);
    }

    private void TryAddItem(int id)
    {
        if (itemMaps.TryAdd(id, 0)) SetDataDirty();
    }

    private void AddUsedItemMap(int id, int num)
    {
        itemUsedMaps[id] = Counts.Add(itemUsedMaps.GetValueOrDefault(id), num);
        var today = DateHelper.GetToday();
        if (!itemUsedDateMaps.TryGetValue(today, out var used)) itemUsedDateMaps[today] = used = [];
        used[id] = Counts.Add(used.GetValueOrDefault(id), num);
    }
}
