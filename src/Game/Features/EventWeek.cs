using ZendaFramework;

namespace MainGame;

/// <summary>The two parts of the week in which events take turns: from Monday to Thursday, and from Friday on. Each event has its own clock.</summary>
internal static class EventWeek
{
    private const DayOfWeek FirstPart = DayOfWeek.Monday;
    private const DayOfWeek SecondPart = DayOfWeek.Friday;

    /// <summary>No event runs longer.</summary>
    public static int MostDays => Math.Max(SecondPart - FirstPart, 7 - (SecondPart - FirstPart));

    public static bool IsFirstPart(DateTime now) => now.DayOfWeek is >= FirstPart and < SecondPart;

    /// <summary>When an event of that part ends, or ends next if it is not on.</summary>
    public static DateTime GetEnd(bool isOfFirstPart, DateTime now) => GameUtility.GetNextDayOfWeek(isOfFirstPart ? SecondPart : FirstPart, now.Date);
}
