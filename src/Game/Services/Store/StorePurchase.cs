namespace MainGame;

/// <summary>A product that was paid for.</summary>
/// <param name="TransactionId">Tells one purchase from all others.</param>
/// <param name="Receipt">The store's receipt as it came, if it gave one.</param>
public sealed record StorePurchase(string StoreKey, string TransactionId, string? Receipt = null);
