namespace MainGame;

/// <summary>Whether the game can reach the network.</summary>
public sealed class InternetSystem : ISystem;
