namespace MainGame;

/// <remarks>Kept in one file with the items, so that a purchase and what it brought are saved together or not at all.</remarks>
public sealed partial class ItemData
{
    /// <summary>The purchases whose contents are among the items, by the store's ids.</summary>
    public List<string> purchases { get; set; } = [];

    public bool HasPurchase(string transactionId) => purchases.Contains(transactionId);

    /// <summary>False for a purchase that is among them already.</summary>
    public bool TryAddPurchase(string transactionId)
    {
        if (HasPurchase(transactionId)) return false;
        purchases.Add(Changed(transactionId));
        return true;
    }
}
