using System.Globalization;

namespace MainGame.Playing;

/// <summary>
/// What a year holds for a player, written down without asking the game: an event that the game forgets to offer is missed here.
/// The seaside holiday is not among them, since the shipped settings do not sell its packs.
/// </summary>
public sealed class Calendar
{
    private static readonly Event[] Events =
    [
        new(nameof(SpinPanel), FromLevel: 8, Daily),
        new(nameof(ShopPanel), 22, Weekly),
        new(nameof(TopTaskPanel), 39, Weekly),
        new(nameof(DeepDiveJourneyPanel), 41, Weekly),
        new(nameof(EndlessBoxPanel), 47, day => day.DayOfWeek == DayOfWeek.Tuesday ? Weekly(day) : null),
        new(nameof(ShoppingCartPanel), 72, day => day.DayOfWeek == DayOfWeek.Saturday ? Weekly(day) : null),
        new(nameof(IslandRushPanel), 69, Weekly),
        new(nameof(DailyChallengePanel), 81, Daily),
        new(nameof(FoolDayPackPanel), 43, Yearly(from: (9, 5), to: (9, 10))),
        new(nameof(StPatricksDayPanel), 43, Yearly((10, 11), (10, 16))),
        new(nameof(EasterBasketPanel), 43, Yearly((10, 30), (11, 8))),
    ];

    private readonly HashSet<(string Screen, string Occasion)> due = [], entered = [];

    /// <summary>How many days, weeks or holidays of each event he has taken part in.</summary>
    public Tally Entered { get; } = new();

    public IEnumerable<string> Missed => due.Except(entered).Select(each => $"{each.Screen} ({each.Occasion})");

    /// <summary>The player makes his round of the home screen.</summary>
    public void NoteDay(DateTime day, int level)
    {
        foreach (var each in Events)
            if (level >= each.FromLevel && each.Occasion(day) is { } occasion) due.Add((each.Screen, occasion));
    }

    public void NoteVisit(string screen, DateTime day)
    {
        var occasion = Array.Find(Events, each => each.Screen == screen)?.Occasion(day);
        if (entered.Add((screen, occasion ?? Daily(day)))) Entered.Add(screen);
    }

    private static string Daily(DateTime day) => $"{day:yyyy-MM-dd}";

    private static string Weekly(DateTime day) => $"week {ISOWeek.GetWeekOfYear(day)} of {ISOWeek.GetYear(day)}";

    private static Func<DateTime, string?> Yearly((int, int) from, (int, int) to) =>
        day => from.CompareTo((day.Month, day.Day)) <= 0 && to.CompareTo((day.Month, day.Day)) >= 0 ? $"{day.Year}" : null;

    /// <param name="Occasion">Names the round of the event that a day belongs to; null when it is not on.</param>
    private sealed record Event(string Screen, int FromLevel, Func<DateTime, string?> Occasion);
}
