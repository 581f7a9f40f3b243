/*
 * Runs the part of the model that sells a series of packs in order. One strategy is chosen and
 * saved, and the number of purchases so far is the index of the pack on offer.
 * IsCanShowStPatricksDayBudle loads the strategy into memory, and the pack getters depend on that;
 * before it they give the default pack.
 */
using TableDataConfig;
using static MainGame.HolidayOffers;

namespace MainGame;

/// <remarks>The five packs that are sold one after the other, and chosen once.</remarks>
public sealed partial class TemporaryEventsModel
{
    public const string EVENT_ST_PATRICKS_DAY = "columbus25_day";
    public const string EVENT_ST_PATRICKS_START_TIME = "10-11 00:00:00", EVENT_ST_PATRICKS_END_TIME = "10-17 00:00:00";

    private const int DefaultStPatricksDayPack = 72001;
    private const int MostPurchases = 5;

    private static readonly YearlyWindow StPatricksDayWindow = new(EVENT_ST_PATRICKS_START_TIME, EVENT_ST_PATRICKS_END_TIME);

    private int m_StPatricksDayStrategyId;

    public DateTime GetStPatricsDayServerTime() => GameClock.S.StPatricksDayModelTime;

    public DateTime GetStPatricsDayStartTime() => StPatricksDayWindow.GetStart(GetStPatricsDayServerTime());

    public DateTime GetStPatricsDayEndTime() => StPatricksDayWindow.GetEnd(GetStPatricsDayServerTime());

    /// <summary>A pack can be bought. The first yes chooses all five.</summary>
    public bool IsCanShowStPatricksDayBudle()
    {
        // These checks come first, so that no strategy is drawn and saved for a player who cannot
        // buy.
        if (!IsLevelReached || !StPatricksDayWindow.Contains(GetStPatricsDayServerTime()) || GetStPatricksDayRemainPurchasedTimes().Left < 1) return false;
        if (m_StPatricksDayStrategyId < 1) m_StPatricksDayStrategyId = InitStPatricksDayStrategy();
        return IsSold(GetCurrentStPatricksDayPackConfig()?.shop_id);
    }

    /// <summary>
    /// Returns the saved strategy or draws one, but leaves m_StPatricksDayStrategyId to the caller.
    /// </summary>
    public int InitStPatricksDayStrategy() =>
        Data.EventExtraParams.TryGetValue(EVENT_ST_PATRICKS_DAY, out var kept) ? kept : ChooseAndKeep(EVENT_ST_PATRICKS_DAY, Table<StPatricksDayStrategy>().data.Values);

    public int GetCurrentStPatricksDayStrategyId() => m_StPatricksDayStrategyId;

    public int GetCurrentStPatricksDayPackId()
    {
        if (Table<StPatricksDayStrategy>().Get(m_StPatricksDayStrategyId)?.packs is not { } packs) return DefaultStPatricksDayPack;
        var bought = GetEventPurchaseCount(EVENT_ST_PATRICKS_DAY);
        // With two purchases this is packs[2], the third pack; once the count reaches the length,
        // it is the first again, which keeps the index in range.
        return packs[bought < packs.Length ? bought : 0];
    }

    public StPatricksDayPackClass? GetCurrentStPatricksDayPackConfig() => Table<StPatricksDayPack>().Get(GetCurrentStPatricksDayPackId());

    /// <summary>
    /// Two purchases give (3, 5); five or more give (0, 5), never a negative number.
    /// </summary>
    public (int Left, int Most) GetStPatricksDayRemainPurchasedTimes() => (Math.Max(MostPurchases - GetEventPurchaseCount(EVENT_ST_PATRICKS_DAY), 0), MostPurchases);

    public string GetStPatricksDayLeftTimeStr() => FormatTimeTo(GetStPatricsDayEndTime(), GetStPatricsDayServerTime());
}
