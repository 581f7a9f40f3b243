namespace Cardwise.Boards;

/// <summary>
/// A way through a shape: which cards go together, word by word. All cards of a step are open at once when the steps before
/// are gone, so the level can be won by it alone.
/// </summary>
internal sealed class Course
{
    public const int MinCards = 3;
    public const int MaxCards = 9;

    private Course(List<int[]> steps, int[] seen)
    {
        Steps = steps;
        Seen = seen;
    }

    public List<int[]> Steps { get; }

    /// <summary>For each card the step before which it lies open: 0 for one that is open at the deal.</summary>
    public int[] Seen { get; }

    /// <summary>Looks for a course; null when the dice found none.</summary>
    /// <param name="cards">The cards to clear.</param>
    /// <param name="lengths">What the steps should hold.</param>
    /// <param name="first">The cards of the first step, when they are settled.</param>
    /// <param name="last">Cards to be kept for the last step.</param>
    public static Course? Find(
        Shape shape, IEnumerable<int> cards, StepLengths lengths, int[] first, IReadOnlyCollection<int> last, Random random)
    {
        var left = cards.ToHashSet();
        var steps = new List<int[]>();
        while (left.Count > 0)
        {
            var free = left.Where(i => !shape.Above[i].Any(left.Contains)).ToList();
            if (free.Count == left.Count && lengths.FitsAsLast(steps.Count, left.Count))
            {
                steps.Add([.. left.Order()]);
                break;
            }

            free.RemoveAll(last.Contains);
            var size = lengths.Next(steps.Count, free.Count, left.Count, random);
            if (size == 0)
                return null;
            var step = steps.Count == 0 && first.Length > 0 ? first : Choose(shape, free, size, random);
            left.ExceptWith(step);
            steps.Add(step);
        }

        return lengths.AreMet(steps) ? new Course(steps, WhenSeen(shape, steps)) : null;
    }

    private static int[] WhenSeen(Shape shape, List<int[]> steps)
    {
        var gone = steps.Index().SelectMany(step => step.Item, (step, card) => (card, step.Index)).ToDictionary(c => c.card, c => c.Index);
        return Array.ConvertAll(shape.Above, above => above.Select(card => gone[card] + 1).DefaultIfEmpty(0).Max());
    }

    /// <summary>
    /// Deep piles first, so that the last cards lie side by side and not on each other; mirrored cards go together.
    /// </summary>
    private static int[] Choose(Shape shape, List<int> free, int size, Random random)
    {
        var luck = free.Select(Side).Distinct().ToDictionary(side => side, _ => 2.5 * random.NextDouble());
        return [.. free.OrderByDescending(i => shape.Depths[i] + luck[Side(i)]).Take(size).Order()];

        (int, int) Side(int card) => (Math.Abs(shape.Spots[card].X), shape.Spots[card].Y);
    }
}
