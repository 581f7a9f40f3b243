namespace Cardwise.Boards;

/// <summary>A figure laid out in cards, without letters.</summary>
internal sealed class Shape
{
    private readonly Lazy<int> room;

    public Shape(string figure, string variant, Run run, IEnumerable<Spot> spots)
    {
        Run = run;
        Figure = figure;
        Variant = variant;
        Spots = [.. spots.OrderBy(s => s.Layer).ThenByDescending(s => s.Y).ThenBy(s => s.X)];
        Above = [.. Spots.Select(low => Indices(high => high.Covers(low)))];
        Below = [.. Spots.Select(high => Indices(low => high.Covers(low)))];
        room = new Lazy<int>(() => Charms.Room(this));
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

    private int[] Indices(Func<Spot, bool> fits) => [.. Enumerable.Range(0, Spots.Length).Where(i => fits(Spots[i]))];
}
