using System.Text;
using Cardwise.Host;
using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Stands in for a store where there is none: it tells the player so, charges nothing and lets him have the product. Like any
/// store it remembers on its own, outside the player's save, what the game has not handed out yet and what lasts.
/// </summary>
public sealed class FreeStore : IStore
{
    /// <summary>Among the preferences once the player has taken something for free. From then on a tap on "Free" is enough.</summary>
    public const string KnownKey = "Store_IsKnownToBeFree";

    private readonly Ledger unfinished = new("store.json"), owned = new("store-owned.json");

    public event Action? SubscribedChanged;

    public string Currency => "USD";

    public bool HasPrices => false;

    /// <summary>What costs nothing renews itself for ever.</summary>
    public bool IsSubscribed => owned.Purchases.Exists(static purchase => purchase.Kind == ProductKind.Subscription);

    public IReadOnlyList<StorePurchase> Unfinished => unfinished.Purchases;

    public StoreProduct? GetProduct(ShopItemInfo product) =>
        product.IsIAPItem() ? new(product.storeKey, I18NMgr.GetCurStr(LanguageDefine.Ad_Free_Button), Currency) : null;

    public async Task<StorePurchase?> Buy(ShopItemInfo product)
    {
        // What lasts asks each time, for it cannot be given back.
        if (!Preferences.Has(KnownKey) || product.productType != (int)ProductKind.Consumable || product.CountOf(ItemId.NoAds) > 0)
        {
            var answer = new TaskCompletionSource<bool>();
            FreeStorePanel.Open(wantsIt => answer.TrySetResult(wantsIt));
            if (!await answer.Task) return null;
            Preferences.SetInt(KnownKey, 1);
            Preferences.SaveInBackground();
        }
        var id = Guid.NewGuid().ToString("N");
        var purchase = new StorePurchase(product.storeKey, id, Token: id, Kind: (ProductKind)product.productType);
        return unfinished.TryAdd(purchase) ? purchase : null;
    }

    public void Finish(StorePurchase purchase)
    {
        var wasSubscribed = IsSubscribed;
        if (purchase.Kind == ProductKind.Consumable || owned.TryAdd(purchase)) unfinished.Remove(purchase);
        if (IsSubscribed != wasSubscribed) SubscribedChanged?.Invoke();
    }

    public Task<IReadOnlyList<StorePurchase>> Restore() =>
        Task.FromResult<IReadOnlyList<StorePurchase>>([.. owned.Purchases.DistinctBy(purchase => purchase.StoreKey)]);

    /// <summary>Purchases in a file, which is read when they are first asked for.</summary>
    private sealed class Ledger(string fileName)
    {
        private List<StorePurchase>? purchases;

        public List<StorePurchase> Purchases =>
            purchases ??= JsonFile.Read(FilePath, static file => JsonConvert.DeserializeObject<List<StorePurchase>>(Encoding.UTF8.GetString(file)));

        private string FilePath => PrivateFolder.Combine(fileName);

        /// <summary>Whether the purchase is in the file now.</summary>
        public bool TryAdd(StorePurchase purchase)
        {
            if (Purchases.Contains(purchase)) return true;
            Purchases.Add(purchase);
            if (Save()) return true;
            Purchases.Remove(purchase);
            return false;
        }

        public void Remove(StorePurchase purchase)
        {
            if (Purchases.Remove(purchase)) Save();
        }

        private bool Save() => JsonFile.Write(FilePath, file => file.Write(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(Purchases))));
    }
}
