namespace MainGame;

/// <summary>The "ProductType" of the product table.</summary>
public enum ProductKind
{
    Consumable = 0,
    Lasting = 1,
    Subscription = 2,
}
