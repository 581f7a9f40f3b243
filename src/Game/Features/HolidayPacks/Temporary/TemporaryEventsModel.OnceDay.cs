using TableDataConfig;
using static MainGame.HolidayOffers;

namespace MainGame;

/// <remarks>The pack that is sold once a day, and chosen afresh each day.</remarks>
public sealed partial class TemporaryEventsModel
{
    public const string EVENT_ONCE_DAY = "seaside_day20250805";
    public const string EVENT_ONCE_DAY_START_TIME = "09-20 00:00:00", EVENT_ONCE_DAY_END_TIME = "10-05 00:00:00";

    private const int DefaultOnceDayPack = 81501;

    private static readonly YearlyWindow OnceDayWindow = new(EVENT_ONCE_DAY_START_TIME, EVENT_ONCE_DAY_END_TIME);

    private int m_OnceDayStrategyId;

    public DateTime GetOnceDayServerTime() => GameClock.S.OnceDayModelTime;

    public DateTime GetStartTime() => OnceDayWindow.GetStart(GetOnceDayServerTime());

    public DateTime GetEndTime() => OnceDayWindow.GetEnd(GetOnceDayServerTime());

    /// <summary>Today's pack can be bought. The first yes chooses it.</summary>
    public bool IsCanShowOnceDayBudle()
    {
        var now = GetOnceDayServerTime();
        if (!IsLevelReached || !OnceDayWindow.Contains(now) || GetEventPurchaseHasPurchased(EVENT_ONCE_DAY, now)) return false;
        if (m_OnceDayStrategyId < 1) m_OnceDayStrategyId = InitOnceDayStrategy(now);
        return IsSold(GetCurrentOnceDayPackConfig()?.shop_id);
    }

    /// <summary>The strategy of that day; it is chosen when the day has none yet.</summary>
    public int InitOnceDayStrategy(DateTime now)
    {
        if (!Data.EventExtraParamsDat.TryGetValue(EVENT_ONCE_DAY, out var days)) Data.EventExtraParamsDat[EVENT_ONCE_DAY] = days = [];
        if (days.Contains(now.Date)) return Data.EventExtraParams.TryGetValue(EVENT_ONCE_DAY, out var kept) ? m_OnceDayStrategyId = kept : 1;
        days.Add(now.Date);
        return m_OnceDayStrategyId = ChooseAndKeep(EVENT_ONCE_DAY, Table<OnceDayStrategy>().data.Values);
    }

    public int GetCurrentOnceDayStrategyId() => m_OnceDayStrategyId;

    public int GetCurrentOnceDayPackId() => Table<OnceDayStrategy>().Get(m_OnceDayStrategyId)?.packs.FirstOrDefault() ?? DefaultOnceDayPack;

    public OnceDayPackClass? GetCurrentOnceDayPackConfig() => Table<OnceDayPack>().Get(GetCurrentOnceDayPackId());

    public (int Left, int Most) GetOnceDayRemainPurchasedTimes() => (GetEventPurchaseHasPurchased(EVENT_ONCE_DAY, GetOnceDayServerTime()) ? 0 : 1, 1);

    /// <summary>The time until the next day's pack.</summary>
    public string GetOnceDayRemainTimeStr()
    {
        var now = GetOnceDayServerTime();
        return now >= GetEndTime() ? Over : FormatTimeTo(now.Date.AddDays(1), now);
    }

    /// <summary>The time until the holiday's end.</summary>
    public string GetOnceDayLeftTimeStr() => FormatTimeTo(GetEndTime(), GetOnceDayServerTime());
}
