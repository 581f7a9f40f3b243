namespace Cardwise.Boards;

/// <summary>How hard the levels should be, one after the other.</summary>
internal static class Curve
{
    /// <summary>Newcomers hardly ever get stuck. After the first levels it may happen, and from there it rises gently.</summary>
    private const double StuckAfterStart = 0.06;
    private const double LastOfStart = 50;
    private const double MoreStuckPerLevel = 0.00008;

    /// <summary>No level should stop one in four, and other dice may stop some more than these.</summary>
    public const double MostStuck = 0.17;
    private const int LastLevel = 1340;

    /// <summary>The share of casual players who should get stuck. Hard levels stand out, and the one after them is a rest.</summary>
    public static double StuckAt(int level, LevelKind kind)
    {
        var ordinary = StuckAfterStart * Math.Min(1, level / LastOfStart) + MoreStuckPerLevel * Math.Min(level, LastLevel);
        return kind switch
        {
            LevelKind.Rest => 0.6 * ordinary,
            LevelKind.Hard => Math.Min(MostStuck, ordinary + 0.06),
            LevelKind.VeryHard => Math.Min(MostStuck, ordinary + 0.09),
            _ => ordinary,
        };
    }
}
