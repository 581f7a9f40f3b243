using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.OnIAPPurchaseSuccess"/>
public sealed record OnIAPPurchaseSuccess(ShopItemInfo Product, string StoreKey, bool NotRestore, SavedOrder? Order) : IEventContent;
