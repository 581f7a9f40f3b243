namespace Cardwise.Boards;

/// <summary>A figure laid out in cards, without letters.</summary>
internal sealed class Shape
{
    private const double FillOfBlock = 0.9;

    /// <summary>Between cards that stand this close nobody sees a gap.</summary>
    private const int Seam = 14;

    private readonly Lazy<int> room;
    private readonly Lazy<double> fill;

    public Shape(string figure, string variant, Run run, IEnumerable<Spot> spots)
    {
        Run = run;
        Figure = figure;
        Variant = variant;
        Spots = [.. spots.OrderBy(s => s.Layer).ThenByDescending(s => s.Y).ThenBy(s => s.X)];
        Above = [.. Spots.Select(low => Indices(high => high.Covers(low)))];
        Below = [.. Spots.Select(high => Indices(low => high.Covers(low)))];
        room = new Lazy<int>(() => Charms.Room(this));
        fill = new Lazy<double>(MeasureFill);
        Depths = new int[Spots.Length];
        for (var i = 0; i < Depths.Length; i++)
            Depths[i] = Below[i].Select(b => Depths[b] + 1).DefaultIfEmpty(0).Max();
    }

    public string Figure { get; }
    public string Variant { get; }
    public Run Run { get; }
    public Spot[] Spots { get; }

    /// <summary>For each card the cards that lie on it.</summary>
    public int[][] Above { get; }

    /// <summary>For each card the cards that lie under it.</summary>
    public int[][] Below { get; }

    /// <summary>For each card how many lie on each other under it.</summary>
    public int[] Depths { get; }

    /// <summary>How many cards find a place beside the figure.</summary>
    public int Room => room.Value;

    /// <summary>The share of the place between its edges that cards cover.</summary>
    public double Fill => fill.Value;

    /// <summary>Whether the cards fill the place that the figure takes, so that it draws little more than a block.</summary>
    public bool IsBlock => Fill >= FillOfBlock;

    public int Layers => Spots.Max(s => s.Layer);
    public int Open => Above.Count(a => a.Length == 0);

    /// <summary>How many cards must go before a card lies open.</summary>
    public int CountOver(int card)
    {
        var over = new HashSet<int>();
        Lift(card);
        return over.Count;

        void Lift(int low)
        {
            foreach (var high in Above[low].Where(over.Add))
                Lift(high);
        }
    }

    /// <summary>On a grid of sample points.</summary>
    private double MeasureFill()
    {
        const int Step = 20;
        var (left, right) = (Spots.Min(s => s.X) - Spot.Width / 2, Spots.Max(s => s.X) + Spot.Width / 2);
        var (bottom, top) = (Spots.Min(s => s.Y) - Spot.Height / 2, Spots.Max(s => s.Y) + Spot.Height / 2);
        var points = (from x in Enumerable.Range(0, (right - left) / Step) from y in Enumerable.Range(0, (top - bottom) / Step)
            select (X: left + Step * x + Step / 2, Y: bottom + Step * y + Step / 2)).ToList();
        return points.Count(p => Spots.Any(s => 2 * Math.Abs(s.X - p.X) <= Spot.Width + Seam && 2 * Math.Abs(s.Y - p.Y) <= Spot.Height)) / (double)points.Count;
    }

    private int[] Indices(Func<Spot, bool> fits) => [.. Enumerable.Range(0, Spots.Length).Where(i => fits(Spots[i]))];
}
