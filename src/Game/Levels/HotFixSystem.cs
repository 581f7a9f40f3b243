namespace MainGame;

/// <summary>Looks for new levels while the game runs.</summary>
public sealed class HotFixSystem : ISystem;
