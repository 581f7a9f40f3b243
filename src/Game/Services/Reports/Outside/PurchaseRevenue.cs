namespace MainGame;

/// <summary>What one purchase has earned.</summary>
/// <param name="PurchaseToken">Lets the service ask the store whether the purchase is real.</param>
public sealed record PurchaseRevenue(string ProductId, double Revenue, string Currency, string PurchaseToken);
