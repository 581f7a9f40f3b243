namespace Cardwise.Boards;

/// <summary>The kinds of bonus goals, by the numbers of the level tables.</summary>
internal enum GoalKind
{
    None = 0,
    Points = 1,
    Words = 2,
    NoWords = 4,
    Submits = 5,
    UseGolden = 6,
    WordGolden = 7,
    HeadWords = 8,
    UseSilver = 9,
    WordSilver = 10,
}
