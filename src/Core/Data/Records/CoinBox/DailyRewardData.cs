using ZendaFramework;

namespace MainGame;

/// <summary>The free coins of the day, and the coins for watching ads.</summary>
public sealed class DailyRewardData : IDataClass
{
    private const int MostAdsADay = 30;

    /// <summary>When the free coins were last taken, by the daily clock.</summary>
    public DateTime lastReviewFreeTime { get; set; }

    public int shopWatchAdCount { get; set; }

    /// <summary>The day that <see cref="shopWatchAdCount"/> is about.</summary>
    public DateTime lastWatchAdRefreshTime { get; set; }

    /// <summary>Free coins wait in the shop; they come back every hour.</summary>
    public bool HasFreeCoins() => lastReviewFreeTime == default || GameClock.S.DailyRewardTime >= lastReviewFreeTime.AddHours(1);

    public void SetLastReviewFreeTime(DateTime time) => lastReviewFreeTime = Changed(time);

    /// <summary>Pulls the time back when the clock went back, so that the next coins do not keep the player waiting.</summary>
    public void TryFixLastReviewFreeTime()
    {
        var now = GameClock.S.DailyRewardTime;
        if (lastReviewFreeTime > now) lastReviewFreeTime = Changed(now);
    }

    public int AdsLeft => Math.Max(0, MostAdsADay - shopWatchAdCount);

    public bool WatchAdMax() => shopWatchAdCount >= MostAdsADay;

    public void AddWatchAdCount() => shopWatchAdCount = Changed(Counts.Add(shopWatchAdCount, 1));

    public void ModifyWatchAdCount(int count) => shopWatchAdCount = Changed(count);

    /// <summary>Counts from 0 when the day has changed.</summary>
    public void CheckWatchAdCount()
    {
        var today = GameClock.S.DailyRewardTime.Date;
        if (today == lastWatchAdRefreshTime.Date) return;
        shopWatchAdCount = 0;
        lastWatchAdRefreshTime = Changed(today);
    }
}
