namespace MainGame;

/// <summary>The challenge of one day.</summary>
/// <param name="date">The day, as in "20250806".</param>
public sealed record ChallengeConfig(string date);
