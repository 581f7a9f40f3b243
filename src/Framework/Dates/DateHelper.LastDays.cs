/*
 * Totals, averages, counts and finds the minimum of daily counters. Each public method aggregates
 * what a LastDays overload selects, by looking up dates or by parsing string keys. A null
 * dictionary or a week without entries gives 0.
 */
using System.Globalization;

namespace ZendaFramework;

/// <remarks>
/// The last seven days are the local dates from six days ago to today. Counters are kept under dates at midnight or under
/// day keys such as "20240105".
/// </remarks>
public static partial class DateHelper
{
    public static int GetLast7DaysSumInt(Dictionary<DateTime, int>? counts) => LastDays(counts).Sum();

    public static int GetLast7DaysAverageInt(Dictionary<DateTime, int>? counts) =>
        (int)Math.Round(GetLast7DaysSumInt(counts) / 7.0);

    public static float GetLast7DaysAverageFloat(Dictionary<DateTime, int>? counts) => GetLast7DaysSumInt(counts) / 7f;

    public static float GetLast7DaysAverageFloat(Dictionary<DateTime, double>? counts) => (float)(LastDays(counts).Sum() / 7);

    public static int GetCountInLast7Days(Dictionary<string, int>? counts) => LastDays(counts).Count();

    public static int GetSumValueInLast7Days(Dictionary<string, int>? counts) => LastDays(counts).Sum();

    /// <summary>
    /// Min throws on an empty sequence, so DefaultIfEmpty supplies a 0.
    /// </summary>
    public static int GetMinValueInLast7Days(Dictionary<string, int>? counts) => LastDays(counts).DefaultIfEmpty().Min();

    /// <summary>
    /// Divides by the entries found, not by seven: a lone 10 gives 10, where GetLast7DaysAverageInt
    /// gives 1.
    /// </summary>
    public static int GetAverageValueInLast7Days(Dictionary<string, int>? counts) =>
        (int)Math.Floor(LastDays(counts).DefaultIfEmpty().Average());

    private static IEnumerable<T> LastDays<T>(Dictionary<DateTime, T>? counts) =>
        counts == null ? [] : GetBeforeWeek(GetToday()).Where(counts.ContainsKey).Select(day => counts[day]);

    private static IEnumerable<int> LastDays(Dictionary<string, int>? counts)
    {
        // Read once, so that all keys meet the same day even if midnight passes during the lazy
        // query.
        var today = GetToday();
        return (counts ?? []).Where(entry => IsLastDay(entry.Key)).Select(entry => entry.Value);

        // On 10 January 2024, 20240104 to 20240110 pass; a key that does not parse is skipped.
        bool IsLastDay(string key) =>
            DateTime.TryParseExact(key, DayKeyFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            && date >= today.AddDays(-6) && date <= today;
    }
}
