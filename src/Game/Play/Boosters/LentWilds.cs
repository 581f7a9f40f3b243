namespace MainGame;

/// <summary>
/// The wild boosters in the tray of a run that cannot be saved. The player's record goes on counting them until they leave
/// the tray, so that he has them again when the program is killed in between.
/// </summary>
internal sealed class LentWilds
{
    public int Count { get; private set; }

    public void Add() => Change(1);

    /// <summary>So many wild cards have left the tray, lent or not.</summary>
    public void Spend(int cards) => Change(-Math.Min(cards, Count));

    private void Change(int by)
    {
        if (by == 0) return;
        Count += by;
        var items = PlayerArchitecture.S.GetModel<ItemModel>();
        items.ModifyItem(ItemId.Wild, items.GetItemNum(ItemId.Wild) + by, sendEvent: false);
    }
}
