using System.Numerics;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The way to the player's items and currencies. What adds or takes some says why, with an <see cref="ItemReason"/> (<c>method</c>).
/// </summary>
public sealed class ItemModel : IModel
{
    private const string ManyCoinsIcon = "itemicon_coin7";

    private ItemData itemData = null!;

    public void OnInit() => itemData = SaveDataMgr.S.GetData<ItemData>();

    public int GetItemNum(int id) => itemData.GetItemNum(id);

    public bool ItemEnough(int id, int num) => itemData.ItemEnough(id, num);

    public int GetCoinNum() => GetItemNum(ItemId.Coin);

    public ItemConfigClass? GetItemConfig(int id) => TableMgr.S.tableCfg.GetDataConfig<ItemConfig>().Get(id);

    /// <summary>The price in coins. Only items of the table have one.</summary>
    public int GetItemPrice(int id) => GetItemConfig(id)!.price;

    public string GetItemIconStr(int id, bool giftCoin = false) => GetItemConfig(id) switch
    {
        null => "",
        _ when giftCoin && id == ItemId.Coin => ManyCoinsIcon,
        var item => item.icon,
    };

    public void AddItem(int id, int num, int method = ItemReason.None, float multiple = 1)
    {
        if (num < 0)
        {
            Log.e("AddItem num < 0itemID : " + id);
            return;
        }
        if (id == ItemId.DoubleReward) itemData.SetOrAppendStartTiming(id);
        itemData.AddItem(id, num, sendEvent: true, multiple, method);
        if (num > 0) itemData.CountGain();
        if (id == ItemId.NoAds) UpperGame.S?.OnNoAdsGained();
        if (id == ItemId.Coin) ReportEvent(num, isGain: true, method);
    }

    /// <summary>Adds a list of ids with their numbers.</summary>
    public void AddItems(IEnumerable<(int Id, int Num)> items, int method = ItemReason.None)
    {
        foreach (var (id, num) in items)
        {
            AddItem(id, num, method);
            Log.i($"获得物品集 {id} {num}");
        }
    }

    /// <summary>The same for the pairs of a table; what is no pair is passed over.</summary>
    public void AddItems(IEnumerable<IReadOnlyList<int>> items, int method = ItemReason.None) =>
        AddItems(items.Where(item => item.Count == 2).Select(item => (item[0], item[1])), method);

    /// <summary>Takes items away. Whether there are enough is for the caller to ask first.</summary>
    public void RemoveItem(int id, int num, int method = ItemReason.None)
    {
        itemData.RemoveItem(id, num);
        if (id == ItemId.Coin)
        {
            ReportEvent(num, isGain: false, method);
            EnumEventSystem.S.Send(EventID.UseCoin);
        }
        new ItemNumChangeEffect(id).Send();
    }

    public void ModifyItem(int id, int num, bool sendEvent) => itemData.ModifyItem(id, num, sendEvent);

    /// <summary>Adds coins and lets some of them fly from a place on the screen.</summary>
    public void AddCoin(int num, int method, int flyNum, Vector3 startPos)
    {
        AddItem(ItemId.Coin, num, method);
        new ItemFly(ItemId.Coin, flyNum, new Vector2(startPos.X, startPos.Y)).Send();
    }

    public void AddStar(int num, float multiple = 1) => AddItem(ItemId.Star, num, ItemReason.None, multiple);

    public void SetStarNum(int num) => ModifyItem(ItemId.Star, num, sendEvent: false);

    public int GetStarNum() => GetItemNum(ItemId.Star);

    public int GetUsedItemNum(int id) => itemData.itemUsedMaps.GetValueOrDefault(id);

    public int GetUsedItemNumByToday(int id) =>
        itemData.itemUsedDateMaps.GetValueOrDefault(DateHelper.GetToday())?.GetValueOrDefault(id) ?? 0;

    /// <summary>Task rewards count double now.</summary>
    public bool CheckTaskDoubleInDuration() => GetTaskDounlleRemainTime() > 0;

    /// <summary>The seconds for which task rewards still count double.</summary>
    public long GetTaskDounlleRemainTime() => itemData.GetDuration(ItemId.DoubleReward);

    private void ReportEvent(int amount, bool isGain, int method) => EventReportMgr.S.ReportEventByConfig(GameReportEvents.Coin_Change, new()
    {
        ["Coin_amount"] = amount,
        ["Type"] = isGain ? 1 : 0,
        ["Method"] = method,
        ["Coin_num"] = GetCoinNum(),
    });
}
