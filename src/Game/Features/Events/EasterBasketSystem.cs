namespace MainGame;

/// <summary>The egg basket.</summary>
public sealed class EasterBasketSystem : ISystem;
