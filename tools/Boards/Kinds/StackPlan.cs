using MainGame;

namespace Cardwise.Boards;

/// <summary>The stacked cards of a board and what its words need because of them.</summary>
internal sealed class StackPlan(Shape shape, Course course, IReadOnlyList<int> charms, List<Word> settled)
{
    private const string Vowels = "EEEAAOI";

    private readonly Queue<int> freeCharms = new(charms);

    public Shape Shape { get; } = shape;
    public Course Course { get; } = course;

    /// <summary>The words of the first steps, when the level names them.</summary>
    public List<Word> Settled { get; } = settled;

    public Need[] Needs { get; } = [.. course.Steps.Select(s => new Need(s.Length, s.Count(card => course.Seen[card] == 0)))];
    /// <summary>Special cards whose letters are settled before the words.</summary>
    public List<(int Card, CardType Kind, string Extra, string Letter)> Cards { get; } = [];

    public int? NextCharm() => freeCharms.TryDequeue(out var card) ? card : null;

    public bool IsPlain(int card) => Cards.All(c => c.Card != card);

    /// <summary>A letter that many words have and that no other stacked card gives.</summary>
    public string? FreeVowel(Random random)
    {
        var vowels = Vowels.Select(c => c.ToString()).Where(v => Cards.All(c => c.Letter != v)).ToList();
        return vowels.Count == 0 ? null : vowels[random.Next(vowels.Count)];
    }

    /// <summary>Whether the word of a step is still to be chosen.</summary>
    public bool IsOpen(int step) => step >= Settled.Count;

    public bool CanGrow(int step) => IsOpen(step) && Needs[step].Length < Course.MaxCards;
}
