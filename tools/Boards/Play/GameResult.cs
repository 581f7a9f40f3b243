namespace Cardwise.Boards;

/// <summary>How a game ended: won or stuck, with which score.</summary>
/// <param name="BestWord">What the word earned that was worth most.</param>
internal readonly record struct GameResult(bool Won, int Score, int BestWord);
