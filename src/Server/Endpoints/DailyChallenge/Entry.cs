namespace Cardwise.Server;

/// <summary>A player in the ranking of a day.</summary>
/// <param name="ReachedAt">When the score was reached, in UTC milliseconds: the earlier one wins a tie.</param>
internal sealed record Entry(string Player, int Score, long ReachedAt, string Name, int Avatar, int Frame, int Background);
