/*
 * Lists the saved times that a moved clock can put wrong, each with the latest value it may hold
 * and the means to read and write it. PutRight stores the new clock readings in the player's
 * record and only then asks for a list, so deviceClockSeen and serverClockSeen already hold the
 * present here. It then walks the list to restore times with Return or cap them with GoBack. A
 * setback remembers values by name, so names must differ within a list and stay as they are: under
 * a changed name Return finds no old value and only adds the seconds.
 */
using ZendaFramework;

namespace MainGame;

/// <remarks>The list, by the clock that each of them goes by.</remarks>
public static partial class SavedTimes
{
    /// <summary>
    /// Past moments are capped at the present, ends of waits at the present plus the longest wait.
    /// For an offer of 24 hours, an end 40 hours ahead is cut to 24, and one 5 hours ahead stays.
    /// </summary>
    private static IEnumerable<SavedTime> GetDeviceTimes()
    {
        var (now, utc) = (DateHelper.GetNow(), Player.deviceClockSeen);
        var (player, items, levels, shop, prompts) = (Player, Data<ItemData>(), Data<LevelsData>(), Data<ShopData>(), Data<NotificationData>());
        // The install time is kept in milliseconds, hence the division and multiplication by 1000
        // around OfSeconds. The odd milliseconds are lost only when the time is changed.
        return
        [
            SavedTime.OfSeconds(player, "installed", utc, () => player.installTimeStamp / 1000, time => player.installTimeStamp = time * 1000),
            new(player, "day reported", now, () => player.lastReportTime, time => player.lastReportTime = time),
            new(player, "next rating", now.AddDays(RatePanel.DaysUntilNextPrompt), () => player.nextCanShowRateTime, time => player.nextCanShowRateTime = time),
            .. SavedTime.OfMap(items, "item", utc, items.LimitedItemStartTime),
            new(levels, "free restarts", now, () => levels.lastAddFreeTime, time => levels.lastAddFreeTime = time),
            new(prompts, "notifications refused", now, () => prompts.lastRejectionTime, time => prompts.lastRejectionTime = time),
            new(shop, "no ads", now.AddDays(OfferTerms.MostDaysWithoutAds), () => shop.noAdsEndTime, time => shop.noAdsEndTime = time),
            .. SavedTime.OfMap(shop, "offer", offer => now.AddHours(GameAdMgr.GetOfferHours(offer)), shop.endTimeMap),
        ];
    }

    private static IEnumerable<SavedTime> GetServerTimes()
    {
        // Where daily.Date is the limit, a time later today also counts as too late and falls back
        // to midnight.
        var (now, daily) = (Player.serverClockSeen, GameClock.S.DCServerTime);
        var (player, race, dive, missions) = (Player, Data<IslandRushData>(), Data<DeepDiveJourneyData>(), Data<DailyTaskData>());
        var (coins, eggs, events, subscription) = (Data<DailyRewardData>(), Data<HalloweenData25>(), Data<TemporaryEventsData>(), Data<SubscribeData>());
        var (cart, topTask, features) = (Data<ShoppingCartData>(), Data<TopTaskData>(), Data<FeatureData>());
        // At 23:59:30 the limit for "day" is already tomorrow, at 23:58 still today.
        // CurrentPeriodStartTimeTicks is treated as Unix seconds, whatever its name says. An egg's
        // name holds the pack's key too, because two packs may share an inner key.
        return
        [
            // An answer of the server may set the clock back a little, even over a midnight that has been passed.
            new(player, "day", GameClock.S.serverTime.AddMinutes(1).Date, () => player.lastGivenDay, time => player.lastGivenDay = time),
            new(race, "race begun", now, () => race.participateStartTime, time => race.participateStartTime = time),
            new(race, "race ended", now, () => race.activityEndTime, time => race.activityEndTime = time),
            SavedTime.OfSeconds(dive, "dive", now.AddHours(DeepDiveJourneyModel.HoursAhead),
                () => dive.CurrentPeriodStartTimeTicks, time => dive.CurrentPeriodStartTimeTicks = time),
            SavedTime.OfSeconds(missions, "missions of the day", now,
                () => missions.LastDailyRefreshTimestamp, time => missions.LastDailyRefreshTimestamp = time),
            SavedTime.OfSeconds(missions, "missions of the week", now,
                () => missions.LastWeeklyRefreshTimestamp, time => missions.LastWeeklyRefreshTimestamp = time),
            SavedTime.OfSeconds(missions, "missions seen", now, () => missions.LastLoginTimestamp, time => missions.LastLoginTimestamp = time),
            new(coins, "free coins", daily, () => coins.lastReviewFreeTime, time => coins.lastReviewFreeTime = time),
            new(coins, "films for coins", daily.Date, () => coins.lastWatchAdRefreshTime, time => coins.lastWatchAdRefreshTime = time),
            new(subscription, "subscriber's gift", daily.Date, () => subscription.lastClaimedTime, time => subscription.lastClaimedTime = time),
            new(cart, "bundle", daily, () => cart.lastBoughtTime, time => cart.lastBoughtTime = time),
            new(topTask, "top task", now.AddHours(TopTaskModel.ClockHours).AddDays(EventWeek.MostDays),
                () => topTask.EndTime, time => topTask.EndTime = time),
            .. features.featureDic.Values.Select(feature =>
                new SavedTime(features, feature.id, FeatureSystem.GetNextEnd(feature.id), () => feature.expireTime, time => feature.expireTime = time)),
            .. eggs.bonusTimeMap.SelectMany(pack => SavedTime.OfMap(eggs, $"egg {pack.Key}", _ => daily.AddSeconds(EasterBasketSystem.sec), pack.Value)),
            .. SavedTime.OfMap(events, "event seen", daily, events.EventLastShowTime),
        ];
    }
}
