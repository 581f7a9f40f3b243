namespace MainGame;

/// <summary>The weekly subscription.</summary>
public sealed class SubscribeSystem : ISystem;
