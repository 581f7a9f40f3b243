namespace MainGame;

/// <summary>Gifts of the game's server.</summary>
public sealed class CompensationSystem : ISystem;
