using System.Diagnostics;

namespace Cardwise.Bench;

/// <summary>Times by the clock on the wall.</summary>
public static class Timing
{
    public static double MillisecondsOf(Action action)
    {
        var time = Stopwatch.StartNew();
        action();
        return time.Elapsed.TotalMilliseconds;
    }

    /// <summary>The usual one of several runs: neither a lucky one nor one that another program disturbed.</summary>
    public static double Median(this IEnumerable<double> values)
    {
        var sorted = values.Order().ToArray();
        return sorted[sorted.Length / 2];
    }
}
