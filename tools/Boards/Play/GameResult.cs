namespace Cardwise.Boards;

/// <summary>How a game ended: won or stuck, with which score and how many words.</summary>
internal readonly record struct GameResult(bool Won, int Score, int Words, int Letters);
