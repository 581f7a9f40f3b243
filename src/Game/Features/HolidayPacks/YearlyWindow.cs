using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>The dates of a holiday, the same every year, written as "10-30 00:00:00". Both ends belong to it.</summary>
public sealed class YearlyWindow(string start, string end)
{
    /// <summary>Testers and a store's reviewers need not wait for the holiday.</summary>
    private const string EVENT_START_TIME_TEST = "01-01 00:00:00";

    private static bool OpensEarly => AppConfig.S.debugToolMode == AppConfig.DebugTool_MODE.Open || GlobalVar.IOSChecking;

    public DateTime GetStart(DateTime now) => InYearOf(now, OpensEarly ? EVENT_START_TIME_TEST : start);

    public DateTime GetEnd(DateTime now) => InYearOf(now, end);

    public bool Contains(DateTime now) => GetStart(now) <= now && now <= GetEnd(now);

    private static DateTime InYearOf(DateTime now, string date) =>
        DateTime.ParseExact($"{now.Year}-{date}", "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
