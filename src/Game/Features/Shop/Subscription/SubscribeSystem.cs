using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The weekly subscription: a gift every day, each of the week's seven once and in any order.</summary>
public sealed class SubscribeSystem : ISystem
{
    private const int WeekProduct = 88;
    private const int Days = 7;
    private const int DoubledMinutes = 30;

    private readonly EventRegister events = new(EnumEventSystem.S);

    private IStore store = null!;

    public bool isSubscribe => store.IsSubscribed;

    private static SubscribeData Data => SaveDataMgr.S.GetData<SubscribeData>();

    private static DateTime Today => GameClock.S.SubscribeTime.Date;

    public void OnInit()
    {
        store = OutsideServices.Store;
        store.SubscribedChanged += OnSubscribedChanged;
        events.Register<OnIAPPurchaseSuccess>(OnPurchase);
    }

    public void OnDeinit()
    {
        store.SubscribedChanged -= OnSubscribedChanged;
        events.UnRegisterAll();
    }

    public bool SubscribeOpen() => Switches.SubscribeOpen;

    public int GetWeekStoreID() => WeekProduct;

    /// <summary>The share of a price that everybody pays, subscribers like all others.</summary>
    public float GetSubscribeDiscount() => 1;

    /// <summary>Turns of the lucky wheel besides everybody's.</summary>
    public int GetDailySpinTimes() => isSubscribe ? 1 : 0;

    /// <summary>A subscriber has not seen yet that a frame is his.</summary>
    public bool IsShowNewAvatarBoardRedDot() => isSubscribe && !SaveDataMgr.S.GetGameData().clickedVIPFrameRedpoint;

    public bool CanClaimTodayReward() => isSubscribe && Data.lastClaimedTime.Date != Today;

    /// <summary>The gift of a day of the week, from 1.</summary>
    public List<(int Item, int Count)> GetReward(int day)
    {
        var numbers = TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>();
        var (items, count) = (numbers.GetInts($"subscribe_items_day{day}"), numbers.GetInt("subscribe_itemnum"));
        return
        [
            (ItemId.Coin, numbers.GetInt("subscribe_coinnum")), (ItemId.DoubleReward, DoubledMinutes),
            (items.ElementAtOrDefault(0), count), (items.ElementAtOrDefault(1), count),
        ];
    }

    /// <summary>Draws one of the gifts that the player has not had in this round; none without a subscription.</summary>
    public (int Day, List<(int Item, int Count)>? Rewards) GetTodayRewardId()
    {
        if (!isSubscribe) return (0, null);
        if (Data.claimedRewardId.Count >= Days) Data.ClearClaimedRewardId();
        var day = ListHelper.Random([.. Enumerable.Range(1, Days).Except(Data.claimedRewardId)]);
        return (day, GetReward(day));
    }

    /// <param name="callBack">Runs when the player has taken the gift.</param>
    public bool TryGetTodayReward(Action? callBack = null)
    {
        if (!CustomExtensions.GetInternetState() || !CanClaimTodayReward() || GetTodayRewardId() is not (var day, { } rewards)) return false;
        this.GetModel<ItemModel>().AddItems(rewards);
        Data.SetClaimedRewardId([.. Data.claimedRewardId, day]);
        Data.SetLastClaimedTime(Today);
        RewardPanel.Open(rewards, callBack, title: I18NMgr.GetCurStr(LanguageDefine.Subscribe_TitleDes));
        return true;
    }

    public void TryOpenWeekSubscribePanel(int location)
    {
        if (!isSubscribe) WeekSubscribePanel.Open(location);
    }

    private static void OnSubscribedChanged() => EnumEventSystem.S.Send(EventID.SubscribeRefresh);

    /// <summary>A new subscription begins a new round. That comes before its first gift, which would otherwise be given twice.</summary>
    private static void OnPurchase(OnIAPPurchaseSuccess purchase)
    {
        if (purchase.Product.id == WeekProduct) Data.ResetAll();
    }
}
