namespace Cardwise.Boards;

/// <summary>A board to be designed: for whom, with which special cards and on which shape.</summary>
/// <param name="Place">Where the board stands in the order of play.</param>
internal sealed record Order(Wish Wish, int Place, Recipe Recipe, Shape Shape);
