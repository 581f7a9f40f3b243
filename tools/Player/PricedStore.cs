namespace MainGame.Playing;

/// <summary>
/// A store that asks the prices of the tables, so that offers look as where something is charged:
/// <c>Begin(new(Level: 30) { BeforeStart = PricedStore.Open })</c>. The free one's dialog stands for the first payment of a run.
/// </summary>
public sealed class PricedStore : IStore
{
    private readonly FreeStore till = new();

    public event Action? SubscribedChanged { add => till.SubscribedChanged += value; remove => till.SubscribedChanged -= value; }

    public string Currency => till.Currency;

    public bool HasPrices => true;

    public bool IsSubscribed => till.IsSubscribed;

    public IReadOnlyList<StorePurchase> Unfinished => till.Unfinished;

    public static void Open() => OutsideServices.Store = new PricedStore();

    public StoreProduct? GetProduct(ShopItemInfo product) =>
        till.GetProduct(product) is { } sold ? sold with { PriceText = product.displayPrice } : null;

    public Task<StorePurchase?> Buy(ShopItemInfo product) => till.Buy(product);

    public void Finish(StorePurchase purchase) => till.Finish(purchase);

    public Task<IReadOnlyList<StorePurchase>> Restore() => till.Restore();
}
