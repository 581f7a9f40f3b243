/*
 * Records which holiday packs were bought and tells the screens about it. A successful purchase is
 * matched by shop id against both pack tables, counted if that event can still sell, and then
 * announced. Counts, purchase times and chosen strategies live in the saved TemporaryEventsData,
 * which the parts for the two events read to decide what is on offer.
 */
using TableDataConfig;
using ZendaFramework;
using static MainGame.HolidayOffers;

namespace MainGame;

/// <summary>The two holidays whose packs come without gifts: one sells a pack a day, the other five in all.</summary>
public sealed partial class TemporaryEventsModel : IModel
{
    /// <summary>What a countdown reads when its holiday has ended.</summary>
    public const string Over = "00:00:00";

    private readonly EventRegister events = new(EnumEventSystem.S);

    private static TemporaryEventsData Data => SaveDataMgr.S.GetData<TemporaryEventsData>();

    public void OnInit() => events.Register<OnIAPPurchaseSuccess>(OnPurchase);

    public void OnDeinit() => events.UnRegisterAll();

    public int GetEventPurchaseCount(string eventId) => Data.GetEventPurchaseCount(eventId);

    public bool IsEventPurchased(string eventId) => Data.IsEventPurchased(eventId);

    /// <summary>
    /// Compares calendar days only: a purchase at 23:59 no longer counts at 00:00.
    /// </summary>
    public bool GetEventPurchaseHasPurchased(string eventId, DateTime day) => Data.GetEventPurchaseTimes(eventId).Exists(time => time.Date == day.Date);

    private void OnPurchase(OnIAPPurchaseSuccess purchase)
    {
        var shopId = purchase.Product.id;
        // The offer is checked before counting, since the count itself can end it. This check also
        // chooses the strategy if none is loaded.
        if (Sells(Table<StPatricksDayPack>().data.Values, shopId) && IsCanShowStPatricksDayBudle()) Count(EVENT_ST_PATRICKS_DAY, GetStPatricsDayServerTime());
        if (Sells(Table<OnceDayPack>().data.Values, shopId) && IsCanShowOnceDayBudle()) Count(EVENT_ONCE_DAY, GetOnceDayServerTime());
        // Sent last, so that listeners read the new counts, and for every successful purchase,
        // whether or not it was one of these packs.
        EnumEventSystem.S.Send(EventID.OnTemporaryEventsPurchaseChanged);
    }

    private static bool Sells(IEnumerable<HolidayPackRow> packs, int shopId) => packs.Any(pack => pack.shop_id == shopId);

    private static void Count(string eventId, DateTime now)
    {
        Data.AddEventPurchaseTime(eventId, now);
        Data.AddEventPurchaseCount(eventId);
    }

    private static int ChooseAndKeep(string eventId, IEnumerable<StrategyRow> strategies)
    {
        Data.SetDataDirty();
        // Replaces the strategy kept under this event id, so callers must first look whether the
        // old one still holds.
        return Data.EventExtraParams[eventId] = ChooseStrategy(strategies);
    }

    private static string FormatTimeTo(DateTime end, DateTime now) => now >= end ? Over : DateHelper.FormatLeftTimeTwo((int)(end - now).TotalSeconds);
}
