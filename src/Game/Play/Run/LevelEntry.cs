namespace MainGame;

/// <summary>How the player came to a level. Each run that follows on the same screen takes it over.</summary>
/// <param name="Method">From which screen, or by which kind of new start, for reports.</param>
/// <param name="joinIslandRush">The level counts for a running island race.</param>
public sealed record LevelEntry(int Method, RetryInfo retryInfo, bool joinIslandRush);
