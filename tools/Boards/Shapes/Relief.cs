namespace Cardwise.Boards;

/// <summary>How the rows of a figure lie on each other: from the valley rows up to the crests between them.</summary>
static class Relief
{
    /// <summary>All ways to place one to three valleys.</summary>
    public static IEnumerable<int[]> Valleys(int rows)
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

    /// <summary>The height of a row over the nearest valley; of two equal neighbours the lower row lies on top.</summary>
    public static double Height(int row, int[] valleys)
    {
        var nearest = valleys.MinBy(v => Math.Abs(v - row));
        return Math.Abs(nearest - row) + (nearest < row ? 0.5 : 0);
    }
}
