namespace MainGame;

/// <summary>The star boxes.</summary>
public sealed class StarBoxSystem : ISystem;
