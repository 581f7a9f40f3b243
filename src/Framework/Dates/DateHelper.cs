using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Clocks, Unix stamps, and the texts and calendar facts that screens show.</summary>
public static partial class DateHelper
{
    /// <summary>The game's daily clock; the application sets it once it knows the server's time.</summary>
    public static Func<DateTime> DailyClock { get; set; } = () => WallClock.GetUtcNow().UtcDateTime;

    private static TimeProvider WallClock => Engine.IsRunning ? Engine.Current.Clock.WallClock : TimeProvider.System;

    public static DateTime GetNow() => DateTime.SpecifyKind(WallClock.GetLocalNow().DateTime, DateTimeKind.Local);

    /// <summary>Today at midnight, local time.</summary>
    public static DateTime GetToday() => GetNow().Date;

    public static DateTime GetDCTimeNow() => DailyClock();

    public static long GetNowTimeStampMil() => WallClock.GetUtcNow().ToUnixTimeMilliseconds();

    public static long GetNowTimeStampSec() => GetNowTimeStampMil() / 1000;

    /// <summary>Unix milliseconds of a date; one that does not say its zone counts as local time.</summary>
    public static long GetTimeStampMil(DateTime date)
    {
        var offset = date.Kind == DateTimeKind.Utc ? TimeSpan.Zero : WallClock.LocalTimeZone.GetUtcOffset(date);
        return (date.Ticks - offset.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerMillisecond;
    }

    /// <summary>Unix seconds of a date; 0 for the smallest date, which stands for none.</summary>
    public static long GetTimeStampSec(DateTime date) => date == DateTime.MinValue ? 0 : GetTimeStampMil(date) / 1000;

    public static DateTime GetLocalZoneDateTimeFromStampMil(long ms)
    {
        var local = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeMilliseconds(ms), WallClock.LocalTimeZone);
        return DateTime.SpecifyKind(local.DateTime, DateTimeKind.Local);
    }

    public static DateTime GetLocalZoneDateTimeFromStampSec(long s) => GetLocalZoneDateTimeFromStampMil(s * 1000);

    public static DateTime GetUTCZoneDateTimeFromStampSec(long s) => DateTime.UnixEpoch.AddSeconds(s);

    /// <summary>The date in UTC, without saying that it is.</summary>
    public static DateTime GetUTCDateTimeFromStampMil(long ms) =>
        DateTime.SpecifyKind(DateTime.UnixEpoch.AddMilliseconds(ms), DateTimeKind.Unspecified);

    public static DateTime GetUTCDateTimeFromStampMil(string ms) =>
        GetUTCDateTimeFromStampMil(long.Parse(ms, CultureInfo.InvariantCulture));
}
