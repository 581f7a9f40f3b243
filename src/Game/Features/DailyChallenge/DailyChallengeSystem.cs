namespace MainGame;

/// <summary>The daily challenge.</summary>
public sealed class DailyChallengeSystem : ISystem;
