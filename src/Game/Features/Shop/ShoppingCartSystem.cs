namespace MainGame;

/// <summary>The bundle that players put together.</summary>
public sealed class ShoppingCartSystem : ISystem;
