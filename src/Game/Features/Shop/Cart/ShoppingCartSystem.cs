using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The bundle that players put together. Its products hold nothing themselves and only set the price for a number of picks; what
/// was picked travels with the purchase as a <see cref="SavedOrder"/>.
/// </summary>
public sealed class ShoppingCartSystem : ISystem
{
    public const int SmallGroup = 1, LargeGroup = 2;

    private const int FirstProduct = 18, LastProduct = 29;

    /// <summary>Whoever buys so many things at once is offered the larger amounts next.</summary>
    private const int ManyPicks = 3;

    private const float LongestStart = 60;

    private readonly EventRegister events = new(EnumEventSystem.S);
    private SavedOrder selection = new();

    private static ShoppingCartData Data => SaveDataMgr.S.GetData<ShoppingCartData>();

    private static ShoppingCartPriceConfig Prices => TableMgr.S.tableCfg.GetDataConfig<ShoppingCartPriceConfig>();

    public void OnInit() => events.Register<OnIAPPurchaseSuccess>(OnPurchase);

    public void OnDeinit() => events.UnRegisterAll();

    /// <summary>What can be picked; a pick is a place in this list.</summary>
    public IReadOnlyList<ShoppingCartConfigClass> GetEntries(int group) =>
        TableMgr.S.tableCfg.GetDataConfig<ShoppingCartConfig>().GetGroupList(group) ?? [];

    /// <summary>In percent, for one pick, two picks and so on.</summary>
    public List<int> GetDiscounts(int group) => Prices.GetGroupList(group)?.ConvertAll(row => row.offset) ?? [];

    /// <summary>Null when the tables have no price for so many picks.</summary>
    public (ShopItemInfo Product, int Discount)? GetOffer(int group, int picks) =>
        Prices.GetConfig(group, picks) is { } row && GameIAPMgr.S.GetShopItemInfoById(row.productId) is { } product ? (product, row.offset) : null;

    /// <summary>What <see cref="Buy"/> will order. A purchase that has begun keeps its own.</summary>
    public void SetData(int group, IEnumerable<int> selectIndex) => selection = new() { group = group, picks = [.. selectIndex] };

    public void Buy()
    {
        if (GetOffer(selection.group, selection.picks.Count) is not var (product, _)) return;
        CartReports.ReportBuyPress(product);
        GameIAPMgr.S.Buy(product.id, order: selection);
    }

    private void OnPurchase(OnIAPPurchaseSuccess purchase)
    {
        if (purchase is not { Product: { id: >= FirstProduct and <= LastProduct } product, Order: { picks.Count: > 0 } order }) return;
        var entries = GetEntries(order.group);
        List<(int, int)> goods = [.. order.picks.Select(pick => entries.ElementAtOrDefault(pick)).OfType<ShoppingCartConfigClass>().Select(row => (row.itemId, row.itemNum))];
        this.GetModel<ItemModel>().AddItems(goods, product.Reason);
        Record(order.group, order.picks.Count);
        if (goods.Count > 0) ShowGoods(goods).Forget();
        CartReports.ReportPurchase(product, order.picks);
        selection = new();
        EnumEventSystem.S.Send(EventID.ShoppingCartChargeSuccess);
    }

    /// <summary>A bag that arrives during the start waits for the first screen, which would otherwise open over it.</summary>
    private static async Task ShowGoods(List<(int, int)> goods)
    {
        if (HasStarted() || await Wait.Until(HasStarted, LongestStart)) RewardPanel.Open(goods, close: null);

        static bool HasStarted() => UIMgr.S.FindPanel<LogoPanel>() == null;
    }

    private static void Record(int group, int picks)
    {
        Data.AddBuyIndexCount(picks);
        Data.AddBuyIndexCountByGroup(group, picks);
        var isRegular = Data.GetBuyIndexCountByGroup(LargeGroup).Count(count => count >= ManyPicks) >= 2;
        Data.SetGroup(isRegular || picks >= ManyPicks ? LargeGroup : SmallGroup);
        Data.SetLastBuyedTime(GameClock.S.ShoppingCartTime);
    }
}
