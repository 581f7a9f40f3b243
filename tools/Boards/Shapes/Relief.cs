namespace Cardwise.Boards;

/// <summary>
/// How the cards of a figure lie on each other: from lines of valleys up to the crests between them, whose cards are the
/// first to be open.
/// </summary>
/// <param name="Run">How the lines run.</param>
/// <param name="Valleys">Where they lie, counted in rows.</param>
internal sealed record Relief(Run Run, double[] Valleys)
{
    private const double Slope = 0.7;

    public string Name => $"{Run.ToString().ToLowerInvariant()} {string.Join('-', Valleys)}";

    /// <summary>All reliefs worth trying on a figure with so many rows.</summary>
    public static IEnumerable<Relief> All(int rows)
    {
        foreach (var valleys in Sets(rows))
            yield return new Relief(Run.Level, valleys);
        foreach (var run in (Run[])[Run.Smile, Run.Frown, Run.Rings])
        {
            for (var period = 4; period <= 10; period++)
            {
                for (var first = -3; first < period - 3; first++)
                    yield return new Relief(run, [.. Enumerable.Range(0, 5).Select(i => first + (double)(i * period))]);
            }
        }
    }

    /// <param name="row">The card's row, 0 at the top.</param>
    /// <param name="aside">Its distance from the middle axis in cards.</param>
    public double Height(int row, double aside, int rows)
    {
        var middle = (rows - 1) / 2.0;
        var place = Run switch
        {
            Run.Smile => row + Slope * aside,
            Run.Frown => row - Slope * aside,
            Run.Rings => Math.Abs(row - middle) + Slope * aside,
            _ => row,
        };
        var nearest = Valleys.MinBy(v => Math.Abs(v - place));
        // Of two equal neighbours the lower one lies on top.
        return Math.Abs(nearest - place) + (nearest < place ? 0.1 : 0);
    }

    /// <summary>One to three level valleys.</summary>
    private static IEnumerable<double[]> Sets(int rows)
    {
        for (var a = 0; a < rows; a++)
        {
            yield return [a];
            for (var b = a + 2; b < rows; b++)
            {
                yield return [a, b];
                for (var c = b + 2; c < rows; c++)
                    yield return [a, b, c];
            }
        }
    }
}
