using System.Globalization;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>The week of the year, Monday first. Without a culture, week 1 is the one that holds 1 January.</summary>
    public static int GetWeekOfYear(this DateTime date, CultureInfo? culture = null)
    {
        culture ??= CultureInfo.InvariantCulture;
        return culture.Calendar.GetWeekOfYear(date, culture.DateTimeFormat.CalendarWeekRule, DayOfWeek.Monday);
    }

    /// <summary>0 for the first day of the week to 6.</summary>
    public static int GetDayOfWeek(this DateTime date, DayOfWeek firstDayOfWeek = DayOfWeek.Monday) =>
        (date.DayOfWeek - firstDayOfWeek + 7) % 7;
}
