/*
 * Confirms the use of a booster and settles it. Open passes the item and the lesson flag as
 * arguments 0 and 1, OnPanelOpen sets up the panel from them, and OnBtn takes one owned item or
 * else coins, sends UseItem and closes. Ownership is read again at the tap, so the count at that
 * moment decides, not what the panel showed.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Asks whether the board shall get new letters, and takes the booster or its price.</summary>
[UIInfoConfig(nameof(PropUsePanel))]
public sealed class PropUsePanel : AbstractPanel
{
    [Bound] private readonly MyButton close = null!, btn = null!;
    [Bound] private readonly Node use = null!, buy = null!;
    [Bound] private readonly MyText buyTxt = null!;

    private int itemId;

    /// <summary>For the lesson to point at.</summary>
    public Node UseBtn => btn.Node;

    private ItemModel Items => this.GetModel<ItemModel>();

    /// <param name="isLesson">The booster's lesson has opened the panel, which then cannot be closed.</param>
    public static void Open(int itemId, bool isLesson) => UIMgr.S.OpenPanel<PropUsePanel>(itemId, isLesson);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        itemId = ListHelper.TryGet(args, 0, 0);
        if (Items.GetItemConfig(itemId) == null) return;
        use.Active = Items.GetItemNum(itemId) > 0;
        buy.Active = !use.Active;
        buyTxt.Value = Figures.Write(Items.GetItemPrice(itemId));
        close.Node.Active = !ListHelper.TryGet(args, 1, false);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        btn.AddListener(OnBtn);
        close.AddListener(OnCloseBtn);
    }

    private void OnBtn()
    {
        var isOwned = Items.GetItemNum(itemId) > 0;
        // Without a config the price becomes the largest int, so that the coin check below stops
        // the purchase.
        var price = Items.GetItemConfig(itemId)?.price ?? int.MaxValue;
        if (!isOwned && !Items.ItemEnough(ItemId.Coin, price))
        {
            Log.i("钱不够");
            return;
        }
        VibrateHelper.VibrateTest(1);
        // Coins pay for the use directly: the item is not added to the player's record first, so
        // its count stays at 0.
        if (isOwned) Items.RemoveItem(itemId, 1, ItemReason.BoosterUse);
        else Items.RemoveItem(ItemId.Coin, price, itemId == ItemId.Shuffle ? ItemReason.BuyShuffle : ItemReason.BoosterUse);
        PlayReports.Report(GameReportEvents.click_fresh_board_use, [("type", isOwned ? 0 : 1)]);
        // IsLesson follows from the level on the open play screen, not from the panel's own
        // argument; with no GamePanel open it is false.
        new UseItem(itemId, IsLesson: UIMgr.S.FindPanel<GamePanel>() is { Run.level: var level } && LevelSystem.HasHardLetters(level)).Send();
        OnCloseBtn();
    }

    private void OnCloseBtn() => UIMgr.S.ClosePanel<PropUsePanel>();
}
