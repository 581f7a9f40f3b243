namespace MainGame;

/// <summary>What the shared card says about a daily challenge.</summary>
/// <param name="displayRank">The rank as the shared text says it; empty right after the game.</param>
public sealed record DCShareData(int score, int rank, string displayRank, string date, string userName);
