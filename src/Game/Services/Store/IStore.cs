namespace MainGame;

/// <summary>Takes the player's money for the products of the shop.</summary>
public interface IStore
{
    /// <summary>A subscription has begun or ended.</summary>
    event Action? SubscribedChanged;

    /// <summary>The code of the currency that the player pays in.</summary>
    string Currency { get; }

    /// <summary>False where everything is free. Then no offer is compared with a price.</summary>
    bool HasPrices { get; }

    bool IsSubscribed { get; }

    /// <summary>
    /// What is paid for and not finished yet, the oldest first. A purchase stays here until <see cref="Finish"/>, however often
    /// the program ends meanwhile.
    /// </summary>
    IReadOnlyList<StorePurchase> Unfinished { get; }

    /// <summary>Null for what the store does not sell.</summary>
    StoreProduct? GetProduct(ShopItemInfo product);

    /// <summary>Lets the player pay for a product; null when he did not.</summary>
    Task<StorePurchase?> Buy(ShopItemInfo product);

    /// <summary>The player has for good what he paid for.</summary>
    void Finish(StorePurchase purchase);

    /// <summary>The lasting products that the player has bought, each under its first transaction id.</summary>
    Task<IReadOnlyList<StorePurchase>> Restore();
}
