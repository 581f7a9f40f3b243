/*
 * Checks date formats, time zones, day counters and the age of an installation with the clock
 * stopped. The constructor puts a FixedTime into Engine.Clock.WallClock, so today is 10 July 2024
 * in Berlin while UTC is still at the 9th; code that took the UTC day would give other results.
 * One test also replaces GameUtility.InstallTimeStamp, which is static, so Dispose puts the former
 * delegate back for later tests.
 */
using System.Globalization;

namespace ZendaFramework.Tests;

public sealed class DateHelperTests : EngineTest
{
    /// <summary>Half past midnight in Berlin, while it is still yesterday in UTC.</summary>
    private static readonly DateTimeOffset Now = new(2024, 7, 9, 22, 30, 0, TimeSpan.Zero);

    private readonly Func<long> installTimeStamp = GameUtility.InstallTimeStamp;

    public DateHelperTests() => Engine.Clock.WallClock = new FixedTime(Now, TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin"));

    public override void Dispose()
    {
        GameUtility.InstallTimeStamp = installTimeStamp;
        base.Dispose();
    }

    /// <summary>
    /// 90065 seconds are 1 day, 1 hour, 1 minute and 5 seconds. Forms without days carry them into
    /// their largest unit: 25h 1m, 1501:05 or 25:01:05.
    /// </summary>
    [Theory]
    [InlineData(59, "0m 59s", "0m", "0:59", "0min 59s", "00:00:59")]
    [InlineData(3599, "59m 59s", "59m", "59:59", "59min 59s", "00:59:59")]
    [InlineData(3600, "1h 0m", "1h 0m", "60:00", "1hr 0min 0s", "01:00:00")]
    [InlineData(86399, "23h 59m", "23h 59m", "1439:59", "23hr 59min 59s", "23:59:59")]
    [InlineData(90065, "1d 1h", "25h 1m", "1501:05", "1d 1hr 1min 5s", "25:01:05")]
    public void Left_time(int seconds, string two, string brief, string minutes, string full, string clock)
    {
        Assert.Equal(two, DateHelper.FormatLeftTimeTwo(seconds));
        // Fractions are cut off, not rounded: 59.9 still reads 0m 59s.
        Assert.Equal(two, DateHelper.FormatLeftTimeTwo(seconds + 0.9f));
        Assert.Equal(brief, DateHelper.FormatLeftTimeShort(seconds));
        Assert.Equal(minutes, DateHelper.FormatMinutesAndSeconds(seconds));
        Assert.Equal(full, DateHelper.FormatLeftTimeLong(seconds));
        Assert.Equal(clock, DateHelper.FormatLeftTime(seconds, showHour: true));
    }

    /// <summary>Berlin is one hour ahead of UTC in winter and two in summer, on the date in question.</summary>
    [Theory]
    [InlineData("2024-01-15 12:00", "2024-01-15 13:00")]
    [InlineData("2024-07-15 12:00", "2024-07-15 14:00")]
    public void Stamps_become_local_time_and_back(string utc, string local)
    {
        var date = DateTime.Parse(utc, CultureInfo.InvariantCulture);
        // The parsed date has no zone of its own; the zero offset makes it UTC.
        var stamp = new DateTimeOffset(date, TimeSpan.Zero).ToUnixTimeSeconds();

        var result = DateHelper.GetLocalZoneDateTimeFromStampSec(stamp);
        Assert.Equal(local, result.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture));
        Assert.Equal(stamp, DateHelper.GetTimeStampSec(result));
        // The local and the UTC date of one moment must give the same stamp; an unset date gives
        // 0.
        Assert.Equal(stamp, DateHelper.GetTimeStampSec(DateHelper.GetUTCZoneDateTimeFromStampSec(stamp)));
        Assert.Equal(0, DateHelper.GetTimeStampSec(default));
    }

    /// <summary>
    /// Today, the 10th, stands at the given position, counted from 1: at 3 the week begins on the
    /// 8th. Position 0 also begins today, and 9 stretches the list to nine days so that it still
    /// reaches today.
    /// </summary>
    [Theory]
    [InlineData(0, "10 11 12 13 14 15 16")]
    [InlineData(3, "8 9 10 11 12 13 14")]
    [InlineData(7, "4 5 6 7 8 9 10")]
    [InlineData(9, "2 3 4 5 6 7 8 9 10")]
    public void A_week_around_a_day(int position, string days) =>
        Assert.Equal(days, string.Join(' ', DateHelper.GetWeekByTimeAndAmount(DateHelper.GetToday(), position).Select(day => day.Day)));

    [Fact]
    public void Counters_of_the_last_seven_local_days()
    {
        var today = DateHelper.GetToday();
        Assert.Equal(10, today.Day);
        // The window runs from six days ago, the 4th, to today. The entries of 50 lie just outside
        // it or, like "soon", are no date at all.
        var byDate = new Dictionary<DateTime, int> { [today] = 1, [today.AddDays(-6)] = 3, [today.AddDays(-7)] = 50, [today.AddDays(1)] = 50 };
        var byKey = new Dictionary<string, int> { ["20240710"] = 2, ["20240704"] = 5, ["20240703"] = 50, ["20240711"] = 50, ["soon"] = 50 };

        Assert.Equal(4, DateHelper.GetLast7DaysSumInt(byDate));
        Assert.Equal(1, DateHelper.GetLast7DaysAverageInt(byDate));
        // By key, 7 over two entries gives 3, the half dropped. By date, the sum of 4 gave 1
        // above, so that average does not divide by the two entries.
        Assert.Equal((2, 7, 2, 3), (DateHelper.GetCountInLast7Days(byKey), DateHelper.GetSumValueInLast7Days(byKey),
            DateHelper.GetMinValueInLast7Days(byKey), DateHelper.GetAverageValueInLast7Days(byKey)));
        Assert.Equal(0, DateHelper.GetMinValueInLast7Days([]));
    }

    /// <summary>
    /// Days ending in 1, 2 or 3 take st, nd or rd, but 12 and 13 take th.
    /// </summary>
    [Theory]
    [InlineData("20240101", "Jan 1st")]
    [InlineData("20240212", "Feb 12th")]
    [InlineData("20240322", "Mar 22nd")]
    [InlineData("20241113", "Nov 13th")]
    [InlineData("20241223", "Dec 23rd")]
    public void Day_keys_as_dates(string key, string text) => Assert.Equal(text, DateHelper.ConvertToMonthDayFormat(key));

    /// <summary>Now is half past midnight on Wednesday the 10th.</summary>
    [Theory]
    [InlineData("2024-07-10 00:10", true, true, true)]
    [InlineData("2024-07-09 23:50", true, false, true)]
    [InlineData("2024-07-09 00:20", false, false, true)]
    [InlineData("2024-07-07 00:00", false, false, true)]
    [InlineData("2024-07-06 23:59", false, false, false)]
    [InlineData("2024-07-11 00:00", false, false, false)]
    public void Time_since_the_installation(string installed, bool in24Hours, bool firstDay, bool in3Days)
    {
        // IsIn24Hours goes by elapsed time, the other two by calendar days: 23:50 yesterday is 40
        // minutes ago but no longer the first day, and midnight on the 7th is within three days
        // although 72.5 hours have passed. A future installation fails all three.
        var stamp = DateHelper.GetTimeStampMil(DateTime.Parse(installed, CultureInfo.InvariantCulture));
        GameUtility.InstallTimeStamp = () => stamp;
        Assert.Equal((in24Hours, firstDay, in3Days), (GameUtility.IsIn24Hours(), GameUtility.IsFirstDay(), GameUtility.IsIn3Days()));
    }

    /// <summary>
    /// Today counts as the next of its own weekday, while Tuesday, just past, falls on the 16th.
    /// </summary>
    [Theory]
    [InlineData(DayOfWeek.Wednesday, 10)]
    [InlineData(DayOfWeek.Sunday, 14)]
    [InlineData(DayOfWeek.Tuesday, 16)]
    public void The_next_of_a_weekday(DayOfWeek weekday, int day) => Assert.Equal(day, GameUtility.GetNextDayOfWeek(weekday).Day);

    /// <summary>
    /// Overrides both the instant and the zone, from which TimeProvider works out local time, so
    /// the machine's own settings have no effect.
    /// </summary>
    private sealed class FixedTime(DateTimeOffset now, TimeZoneInfo zone) : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => zone;

        public override DateTimeOffset GetUtcNow() => now;
    }
}
