/*
 * Passes showing, hiding and refreshing on to the entries below it, of which Show brings in only
 * those that may be shown.
 */
namespace MainGame;

/// <summary>Several small entries that share one place in the column.</summary>
public sealed class ListContainerShopItem : ShopItemBase
{
    /// <summary>
    /// The container is itself a ShopItemBase; were it among the items, Show, Hide and RefreshAll
    /// would call themselves without end.
    /// </summary>
    private IEnumerable<ShopItemBase> Items => Node.AllBelow<ShopItemBase>(includeInactive: true).Where(item => item != this);

    public override void Show(bool isPlayAnim)
    {
        base.Show(isPlayAnim);
        foreach (var item in Items.Where(item => item.IsCanShow())) item.Show(isPlayAnim);
    }

    public override void Hide()
    {
        base.Hide();
        foreach (var item in Items) item.Hide();
    }

    public override void RefreshAll()
    {
        base.RefreshAll();
        foreach (var item in Items) item.RefreshAll();
    }
}
