namespace Cardwise.Boards;

/// <summary>A figure laid out in cards, without letters.</summary>
sealed class Shape
{
    public Shape(string figure, string variant, IEnumerable<Spot> spots)
    {
        Figure = figure;
        Variant = variant;
        Spots = [.. spots.OrderBy(s => s.Layer).ThenByDescending(s => s.Y).ThenBy(s => s.X)];
        Above = [.. Spots.Select(low => Indices(high => high.Covers(low)))];
        Below = [.. Spots.Select(high => Indices(low => high.Covers(low)))];
    }

    public string Figure { get; }
    public string Variant { get; }
    public Spot[] Spots { get; }

    /// <summary>For each card the cards that lie on it.</summary>
    public int[][] Above { get; }

    /// <summary>For each card the cards that lie under it.</summary>
    public int[][] Below { get; }

    public int Layers => Spots.Max(s => s.Layer);
    public int Open => Above.Count(a => a.Length == 0);

    int[] Indices(Func<Spot, bool> fits) => [.. Enumerable.Range(0, Spots.Length).Where(i => fits(Spots[i]))];
}
