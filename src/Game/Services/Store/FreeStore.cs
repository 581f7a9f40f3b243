using System.Text.Json;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Stands in for a store where there is none: it tells the player so, charges nothing and lets him have the product. Like any
/// store it remembers on its own what it has sold until the game has handed it out.
/// </summary>
public sealed class FreeStore : IStore
{
    private List<StorePurchase>? unfinished;

    public string Currency => "USD";

    public IReadOnlyList<StorePurchase> Unfinished => Open;

    private static string FilePath => PrivateFolder.Combine("store.json");

    private List<StorePurchase> Open => unfinished ??= JsonFile.Read(FilePath, static text => JsonSerializer.Deserialize<List<StorePurchase>>(text));

    public async Task<StorePurchase?> Buy(ShopItemInfo product)
    {
        var answer = new TaskCompletionSource<bool>();
        UIMgr.S.OpenTopPanel<FreeStorePanel>(product, new Action<bool>(wantsIt => answer.TrySetResult(wantsIt)));
        if (!await answer.Task) return null;
        var purchase = new StorePurchase(product.storeKey, Guid.NewGuid().ToString("N"));
        Open.Add(purchase);
        if (Save()) return purchase;
        Open.Remove(purchase);
        return null;
    }

    public void Finish(StorePurchase purchase)
    {
        Open.Remove(purchase);
        Save();
    }

    private bool Save() => JsonFile.Write(FilePath, stream => JsonSerializer.Serialize(stream, Open));
}
