namespace MainGame;

/// <summary>A product as the store offers it to this player.</summary>
/// <param name="PriceText">In the player's currency.</param>
public sealed record StoreProduct(string StoreKey, string PriceText, string Currency);
