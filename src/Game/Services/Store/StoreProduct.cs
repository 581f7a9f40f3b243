namespace MainGame;

/// <summary>A product as the store offers it to this player.</summary>
/// <param name="PriceText">What the player pays, as the buttons say it.</param>
public sealed record StoreProduct(string StoreKey, string PriceText, string Currency);
