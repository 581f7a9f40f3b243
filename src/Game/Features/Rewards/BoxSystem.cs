namespace MainGame;

/// <summary>What a box holds.</summary>
public sealed class BoxSystem : ISystem;
