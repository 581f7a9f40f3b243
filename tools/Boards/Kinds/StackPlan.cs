using MainGame;

namespace Cardwise.Boards;

/// <summary>The stacked cards of a board and what its words need because of them.</summary>
sealed class StackPlan(Shape shape, Course course, IReadOnlyList<int> charms, int settledWords)
{
    readonly Queue<int> freeCharms = new(charms);

    public Shape Shape { get; } = shape;
    public Course Course { get; } = course;
    public Need[] Needs { get; } = [.. course.Steps.Select(s => new Need(s.Length))];
    public List<(int Card, CardType Kind, string Extra, string Letter)> Cards { get; } = [];

    public int? NextCharm() => freeCharms.TryDequeue(out var card) ? card : null;

    public bool IsPlain(int card) => Cards.All(c => c.Card != card);

    /// <summary>Whether the word of a step is still to be chosen.</summary>
    public bool IsOpen(int step) => step >= settledWords;

    public bool CanGrow(int step) => IsOpen(step) && Needs[step].Length < Course.MaxCards;
}
