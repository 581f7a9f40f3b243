namespace MainGame;

/// <summary>Which offers of the shop the player may see.</summary>
public sealed class ShopModel : IModel;
