namespace MainGame;

/// <summary>The times that the player's records and events go by.</summary>
public interface IGameClock
{
    /// <summary>The server's time as local time; the device's while the server has not answered.</summary>
    DateTime serverTime { get; }

    /// <summary>The clock whose midnight brings what comes once a day.</summary>
    DateTime DCServerTime { get; }

    /// <summary>The server's time in UTC, moved by some hours.</summary>
    DateTime GetServerFixTime(int hours);

    // Each daily feature has a clock of its own name, so that one of them can be given another day.
    DateTime SpinTime => DCServerTime;

    DateTime DailyRewardTime => DCServerTime;

    DateTime DailyChallengeTime => DCServerTime;

    DateTime FoolDayModelTime => DCServerTime;

    DateTime ShoppingCartTime => DCServerTime;

    DateTime StPatricksDayModelTime => DCServerTime;

    DateTime OnceDayModelTime => DCServerTime;

    DateTime SubscribeTime => DCServerTime;

    DateTime EasterBasketModelTime => DCServerTime;
}
