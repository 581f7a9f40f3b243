/*
 * Sells one picture. OnPanelOpen looks up the price once, and that same number is shown, checked
 * and charged. A purchase takes the coins, adds the picture to the inventory and wears it, and
 * only then tells the listeners, so that they redraw from finished data.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Sells a picture for coins and puts it on.</summary>
[UIInfoConfig(nameof(ProfileUnlockHeadPanel))]
public sealed class ProfileUnlockHeadPanel : AbstractPanel
{
    private const int ShopPosition = 10;

    [Bound] private readonly MyButton close = null!, buyBtn = null!;
    [Bound("Sheet/BuyBtn/Content/Label")] private readonly MyText priceTxt = null!;
    [Bound] private readonly PlayerHeadItem icon = null!;

    private int headId;
    private int price;

    private ItemModel Items => this.GetModel<ItemModel>();

    public static void Open(int headId) => UIMgr.S.OpenPanel<ProfileUnlockHeadPanel>(headId);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        headId = ListHelper.TryGet(args, 0, 0);
        price = this.GetSystem<HeadSystem>().GetHeadPrice(headId);
        icon.SetHeadById(headId);
        icon.SetFrameById(SaveDataMgr.S.GetGameData().headFrameId);
        priceTxt.Value = Figures.Write(price);
        // It lies over the pictures, and so under a second click on one.
        LetRead(buyBtn.Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, () => CloseSelfPanel("Close", 0));
        OnClick(buyBtn, OnBuyBtn);
    }

    private void OnBuyBtn()
    {
        // Counts taps, also those that fail for want of coins; avatar_purchase counts the sales.
        PlayReports.Report(GameReportEvents.avatar_click, [("avatar", headId)]);
        if (!Items.ItemEnough(ItemId.Coin, price))
        {
            // Nothing has been taken yet and this panel is not closed, so the player can tap again
            // once he has coins.
            this.GetSystem<ShopSystem>().TryShowShopPopPanel(ShopPosition, isInGame: false);
            return;
        }
        Items.RemoveItem(ItemId.Coin, price, ItemReason.BuyAvatar);
        this.GetSystem<InventorySystem>().AddItem(ItemId.Heads, headId);
        SaveDataMgr.S.GetGameData().SetHeadId(headId);
        PlayReports.Report(GameReportEvents.avatar_purchase, [("avatar", headId)]);
        SendEvent(EventID.RefreshProfile);
        // Comes after the event, which makes an open EditProfilePanel reorder its list: the newest
        // purchase now stands near the top, right behind the account's picture. If that panel is
        // not open, nothing is scrolled.
        UIMgr.S.FindPanel<EditProfilePanel>()?.ScrollToTop();
        CloseSelfPanel("Close", 0);
    }
}
