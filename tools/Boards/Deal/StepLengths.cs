namespace Cardwise.Boards;

/// <summary>How many cards the steps of a course take.</summary>
internal sealed record StepLengths
{
    private const double Spread = 2.4;

    /// <summary>
    /// What a letter should be worth. That is little, so the words are long: the cheap letters are those that make many other words
    /// too, and a player who sees only those gets stuck half as often.
    /// </summary>
    private const double PointsOfLetter = 1.65;

    private const double LongestAverage = 7.2;

    /// <summary>The lengths of the first steps, when their words are given.</summary>
    public int[] First { get; init; } = [];

    /// <summary>The wished average of the others.</summary>
    public double Average { get; init; } = 5;

    /// <summary>Long steps that goals ask for: their length, and how many of them.</summary>
    public (int Length, int Count)[] Long { get; init; } = [];

    /// <summary>No course may need more steps.</summary>
    public int MostSteps { get; init; } = int.MaxValue;

    /// <summary>Steps that give a board what its level asks for.</summary>
    /// <param name="settled">The words of the first steps.</param>
    public static StepLengths For(Wish wish, Recipe recipe, List<Word> settled, int cards)
    {
        var most = wish.Find(GoalKind.Submits)?.Count ?? int.MaxValue;
        var wished = wish.Goals.Where(g => g.Kind is GoalKind.Words or GoalKind.HeadWords).Select(g => (g.Length, g.Count)).ToArray();
        var longest = Math.Min(LongestAverage, cards / (wished.Select(w => w.Count).DefaultIfEmpty().Max() + 0.5));
        var average = Math.Max(Math.Min(longest, 1 + wish.Score / (PointsOfLetter * cards)), cards / (most - 0.5));
        var precious = recipe.Stacks.OfType<Precious>().ToList();
        return new StepLengths
        {
            First =
            [
                .. settled.Select(w => w.Length),
                .. Precious.FirstSteps(precious, average),
            ],
            Average = average,
            Long = wished,
            MostSteps = most,
        };
    }

    /// <summary>The size of the next step; 0 when it cannot be taken.</summary>
    public int Next(int step, int free, int left, Random random)
    {
        if (step < First.Length)
            return First[step] <= free ? First[step] : 0;
        var most = Math.Min(Course.MaxCards, free);
        var size = (int)Math.Round(Average + Spread * (random.NextDouble() + random.NextDouble() - 1));
        if (Long.Length > 0 && random.Next(2) == 0 && Long[random.Next(Long.Length)].Length is var wished && wished <= most)
            size = Math.Max(size, wished);
        size = Math.Min(Math.Max(size, Course.MinCards), most);
        var rest = left - size;
        if (rest is > 0 and < Course.MinCards)
            size -= Course.MinCards - rest;
        return size < Course.MinCards ? 0 : size;
    }

    public bool FitsAsLast(int step, int cards) => step < First.Length
        ? step == First.Length - 1 && cards == First[step]
        : cards >= Course.MinCards && cards <= Math.Min(Course.MaxCards, Average + 2);

    public bool AreMet(List<int[]> steps) =>
        steps.Count >= First.Length && steps.Count <= MostSteps
        && Long.All(l => steps.Count(s => s.Length >= l.Length) >= l.Count);
}
