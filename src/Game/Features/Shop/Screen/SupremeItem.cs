namespace MainGame;

/// <summary>The largest bundle.</summary>
public sealed class SupremeItem : LongShopItem
{
    /// <summary>Only the screen shows and hides it, when it puts its entries in order: this one may change its place then.</summary>
    public override void RefreshAll()
    {
    }
}
