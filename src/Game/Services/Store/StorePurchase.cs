namespace MainGame;

/// <summary>A product that was paid for.</summary>
/// <param name="TransactionId">Tells one purchase from all others.</param>
/// <param name="Receipt">The store's receipt as it came, if it gave one.</param>
/// <param name="Token">With which others can ask the store whether the purchase is real.</param>
public sealed record StorePurchase(
    string StoreKey, string TransactionId, string? Receipt = null, string? Token = null, ProductKind Kind = ProductKind.Consumable);
