using System.Globalization;

namespace ZendaFramework;

public static partial class DateHelper
{
    private const string DayKeyFormat = "yyyyMMdd";

    private static readonly DateTimeFormatInfo English = CultureInfo.InvariantCulture.DateTimeFormat;

    public static string FormatDate(DateTime time) => time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    public static string GetMonthString(int month) => month is >= 1 and <= 12 ? English.GetMonthName(month) : "not a month";

    public static string GetMonthStringShort(int month) =>
        month is >= 1 and <= 12 ? English.GetAbbreviatedMonthName(month) : "not a month";

    public static string GetDayOfWeekStr(DateTime date) => English.GetAbbreviatedDayName(date.DayOfWeek);

    /// <summary>1 for Sunday to 7 for Saturday.</summary>
    public static int GetDayOfWeekInt(DateTime date) => (int)date.DayOfWeek + 1;

    /// <summary>The weekday's first letter.</summary>
    public static char GetWeekTitle(DateTime date) => GetDayOfWeekStr(date)[0];

    /// <summary>The ending that turns a day number into an English ordinal.</summary>
    public static string GetDaySuffix(int day) => (day % 10) switch
    {
        _ when day is 11 or 12 or 13 => "th",
        1 => "st",
        2 => "nd",
        3 => "rd",
        _ => "th",
    };

    /// <summary>"20240105" as "Jan 5th".</summary>
    public static string ConvertToMonthDayFormat(string dateStr)
    {
        var date = DateTime.ParseExact(dateStr, DayKeyFormat, CultureInfo.InvariantCulture);
        return date.ToString("MMM d", CultureInfo.InvariantCulture) + GetDaySuffix(date.Day);
    }

    /// <summary>Seven days that end with the given one.</summary>
    public static List<DateTime> GetBeforeWeek(DateTime dateTime) => Days(dateTime, -6, 7);

    /// <summary>Seven days that begin with the given one.</summary>
    public static List<DateTime> GetAfterWeek(DateTime dateTime) => Days(dateTime, 0, 7);

    /// <summary>Seven days in which the given one stands at a position counted from 1; a later position makes the list longer.</summary>
    public static List<DateTime> GetWeekByTimeAndAmount(DateTime dateTime, int amount) =>
        amount < 1 ? GetAfterWeek(dateTime) : Days(dateTime, 1 - amount, Math.Max(amount, 7));

    private static List<DateTime> Days(DateTime date, int first, int count) =>
        [.. Enumerable.Range(first, count).Select(day => date.AddDays(day))];
}
