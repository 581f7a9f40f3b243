namespace Cardwise.Boards;

/// <summary>Where the solution uses a card: in which word, and as which of its letters.</summary>
internal readonly record struct SolvedCard(int Step, int Place, int Card);
