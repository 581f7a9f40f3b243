using ZendaFramework;

namespace MainGame;

/// <summary>
/// The times in the save that something is counted from or waits for. A clock that ran ahead and was put right leaves some that cannot
/// be: then nothing began later than now, and no wait is longer than it can last.
/// </summary>
public static class SavedTimes
{
    /// <summary>A clock that shows an earlier year has lost the time and will get it back. What was saved before is right then.</summary>
    private const int FirstYear = 2025;

    /// <summary>To be called whenever the clocks may have been set.</summary>
    public static void PutRight()
    {
        if (DateHelper.GetNow().Year < FirstYear) return;
        CutToDevice(DateHelper.GetNow(), DateHelper.GetNowTimeStampSec());
        CutToServer(GameClock.S.GetServerFixTime(0));
        CutToDaily(GameClock.S.DCServerTime);
    }

    private static void CutToDevice(DateTime now, long seconds)
    {
        var (player, items, levels, shop, prompts) = (Data<GameData>(), Data<ItemData>(), Data<LevelsData>(), Data<ShopData>(), Data<NotificationData>());
        player.installTimeStamp = Cut(player, player.installTimeStamp, seconds * 1000);
        player.lastReportTime = Cut(player, player.lastReportTime, now);
        player.nextCanShowRateTime = Cut(player, player.nextCanShowRateTime, now.AddDays(RatePanel.DaysUntilNextPrompt));
        Cut(items, items.LimitedItemStartTime, seconds);
        levels.lastAddFreeTime = Cut(levels, levels.lastAddFreeTime, now);
        prompts.lastRejectionTime = Cut(prompts, prompts.lastRejectionTime, now);
        shop.noAdsEndTime = Cut(shop, shop.noAdsEndTime, now.AddDays(OfferTerms.MostDaysWithoutAds));
        foreach (var (offer, end) in shop.endTimeMap.ToArray()) shop.endTimeMap[offer] = Cut(shop, end, now.AddHours(GameAdMgr.GetOfferHours(offer)));
    }

    private static void CutToServer(DateTime now)
    {
        var (race, dive, missions) = (Data<IslandRushData>(), Data<DeepDiveJourneyData>(), Data<DailyTaskData>());
        race.participateStartTime = Cut(race, race.participateStartTime, now);
        race.activityEndTime = Cut(race, race.activityEndTime, now);
        var seconds = DateHelper.GetTimeStampSec(now);
        dive.CurrentPeriodStartTimeTicks = Cut(dive, dive.CurrentPeriodStartTimeTicks, seconds + DeepDiveJourneyModel.HoursAhead * 3600);
        missions.LastDailyRefreshTimestamp = Cut(missions, missions.LastDailyRefreshTimestamp, seconds);
        missions.LastWeeklyRefreshTimestamp = Cut(missions, missions.LastWeeklyRefreshTimestamp, seconds);
        missions.LastLoginTimestamp = Cut(missions, missions.LastLoginTimestamp, seconds);
    }

    private static void CutToDaily(DateTime now)
    {
        var (coins, eggs, events) = (Data<DailyRewardData>(), Data<HalloweenData25>(), Data<TemporaryEventsData>());
        coins.lastReviewFreeTime = Cut(coins, coins.lastReviewFreeTime, now);
        foreach (var pack in eggs.bonusTimeMap.Values) Cut(eggs, pack, now.AddSeconds(EasterBasketSystem.sec));
        Cut(events, events.EventLastShowTime, DateHelper.GetTimeStampSec(now));
    }

    private static void Cut<TKey, T>(IDataClass record, Dictionary<TKey, T> times, T latest) where TKey : notnull where T : IComparable<T>
    {
        foreach (var (key, time) in times.ToArray()) times[key] = Cut(record, time, latest);
    }

    private static T Cut<T>(IDataClass record, T time, T latest) where T : IComparable<T>
    {
        if (time.CompareTo(latest) <= 0) return time;
        record.SetDataDirty();
        return latest;
    }

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();
}
