using ZendaFramework;

namespace MainGame.Playing;

/// <summary>What a player means to do: on which days he comes, and which levels he spreads over them.</summary>
/// <param name="Days">The times at which he sits down, in UTC.</param>
public sealed record YearPlan(int Seed, IReadOnlyList<DateTime> Days, IReadOnlyList<(AllLanguage Language, int Levels)> Stretches)
{
    public const int DaysOfYear = 365;

    /// <summary>The level of the save that he begins with; 0 for an empty data folder.</summary>
    public int FirstLevel { get; init; }

    /// <summary>The mean number of frames that the program lives.</summary>
    public int FramesBetweenKills { get; init; } = 6000;

    /// <summary>Chance alone would seldom hit the frames that matter, so this share of all gains and payments is followed by a kill.</summary>
    public double KillsAfterGains { get; init; } = 0.03;

    /// <summary>Runs before every start of the program.</summary>
    public Action? BeforeStart { get; init; }

    /// <summary>The other languages lie in the summer, so that he is far enough for the holidays when the autumn comes.</summary>
    public static YearPlan Whole(int seed) => new(
        seed,
        [.. Enumerable.Range(0, DaysOfYear).Select(day => new DateTime(2025, 1, 1, 12, 0, 0).AddDays(day))],
        [(AllLanguage.English, 500), (AllLanguage.Spanish, 200), (AllLanguage.Portuguese, 200), (AllLanguage.English, 500)]);

    /// <summary>The rest of the plan, for a player whose save has the English levels of the days before.</summary>
    public YearPlan Skip(int days)
    {
        var levels = Enumerable.Range(0, Days.Count).Select(GetLevels).ToList();
        return days == 0 ? this : this with
        {
            Days = [.. Days.Skip(days)],
            Stretches = [.. levels.Skip(days).SelectMany(day => day).Select(language => (language, 1))],
            FirstLevel = 1 + levels.Take(days).Sum(day => day.Count(language => language == AllLanguage.English)),
        };
    }

    /// <summary>The language of each level that he plays on a day.</summary>
    public IEnumerable<AllLanguage> GetLevels(int day)
    {
        var all = Stretches.SelectMany(stretch => Enumerable.Repeat(stretch.Language, stretch.Levels)).ToArray();
        return all[CountBefore(day)..CountBefore(day + 1)];

        int CountBefore(int end) => all.Length * Days.Take(end).Sum(GetShare) / Days.Sum(GetShare);
    }

    /// <summary>On Saturdays he plays enough to win an island race.</summary>
    private static int GetShare(DateTime day) => day.DayOfWeek == DayOfWeek.Saturday ? 3 : 1;
}
