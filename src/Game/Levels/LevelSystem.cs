namespace MainGame;

/// <summary>What each level is.</summary>
public sealed class LevelSystem : ISystem;
