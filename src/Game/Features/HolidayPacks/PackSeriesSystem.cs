using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A holiday that sells five packs one after the other, each with gifts to collect before the next. The packs are chosen and
/// the gifts drawn once, when the player reaches the level for them, whatever the date.
/// </summary>
public abstract class PackSeriesSystem(YearlyWindow window) : ISystem
{
    public const int PackCount = 5;

    protected const int iapMaxIndex = PackCount - 1;

    private readonly EventRegister events = new(EnumEventSystem.S);

    /// <summary>The pack on offer is paid for, and its gifts are being collected.</summary>
    public abstract bool IsPackBought { get; }

    protected abstract bool HasPacks { get; }

    protected abstract IEnumerable<StrategyRow> Strategies { get; }

    public void OnInit()
    {
        Check();
        events.Register(EventID.LevelPass, (_, _) => Check());
        events.Register<OnIAPPurchaseSuccess>(OnPurchase);
    }

    public void OnDeinit() => events.UnRegisterAll();

    public void Check()
    {
        if (!HolidayOffers.IsLevelReached || HasPacks) return;
        var chosen = HolidayOffers.ChooseStrategy(Strategies);
        Assign([.. Strategies.First(row => row.strategy_id == chosen).packs]);
    }

    public bool CanShow() => IsUnlock() && !IsOver() && HasPacks && HolidayOffers.IsSold(GetShopId());

    public bool IsUnlock() => window.Contains(GetServerTime());

    /// <summary>The last gift of the last pack is collected.</summary>
    public abstract bool IsOver();

    public abstract DateTime GetServerTime();

    public DateTime GetStartTime() => window.GetStart(GetServerTime());

    public DateTime GetEndTime() => window.GetEnd(GetServerTime());

    /// <summary>Negative after the end.</summary>
    public int GetLeftSec() => (int)(GetEndTime() - GetServerTime()).TotalSeconds;

    /// <summary>Gives what is left of a paid pack's gifts when the holiday is over, since nobody can collect them any more.</summary>
    public List<(int Item, int Count)> GiveRest() => IsUnlock() ? [] : ClaimRest();

    /// <summary>The shop's entry for the pack on offer; -1 without one.</summary>
    public abstract int GetShopId();

    public float GetPrice() => GameIAPMgr.S.GetShopItemInfoById(GetShopId())?.price ?? 0;

    /// <summary>All gifts of the pack on offer that are paid for and not collected.</summary>
    protected abstract List<(int Item, int Count)> ClaimRest();

    /// <summary>Makes these packs the player's and draws their gifts.</summary>
    protected abstract void Assign(List<int> packs);

    protected abstract void CountPurchase();

    /// <summary>One of the amounts by its weight, and something below <paramref name="topUp"/> on top.</summary>
    protected static int Draw(int[] amounts, int[] weights, int topUp = 0) =>
        ListHelper.RandomByWeights(amounts, weights) + (topUp > 0 ? RandomHelper.Range(1, topUp) : 0);

    private void OnPurchase(OnIAPPurchaseSuccess purchase)
    {
        if (purchase.Product.id == GetShopId() && !IsPackBought) CountPurchase();
    }
}
