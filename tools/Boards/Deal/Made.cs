namespace Cardwise.Boards;

/// <summary>A finished board with the wish it answers and how it plays.</summary>
sealed record Made(Wish Wish, Board Board, Trial Trial);
