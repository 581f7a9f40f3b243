using ZendaFramework;

namespace MainGame;

/// <summary>
/// A booster that is paid for but has not done its work yet. Until then the player's record still counts it, so that he has
/// it again when the program is killed in between.
/// </summary>
internal sealed class HeldBooster
{
    private int held;

    private static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    /// <summary>How many of an item the player has besides the one in his hand.</summary>
    public int CountOthers(int itemId) => Items.GetItemNum(itemId) - (held == itemId ? 1 : 0);

    public void Hold(int itemId)
    {
        held = itemId;
        Items.ModifyItem(itemId, Items.GetItemNum(itemId) + 1, sendEvent: false);
    }

    /// <summary>It has done its work.</summary>
    public void Spend()
    {
        if (held != 0) Items.ModifyItem(held, CountOthers(held), sendEvent: false);
        held = 0;
    }

    /// <summary>The player keeps it. Nothing happens once it is spent.</summary>
    public void GiveBack()
    {
        var itemId = held;
        Spend();
        if (itemId != 0) Items.AddItem(itemId, 1, ItemReason.BoosterUse);
    }
}
