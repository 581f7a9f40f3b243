/*
 * Picks one offer and shows its node alone among the children. AutoRefresh asks Choose afresh each
 * time, and the three tile buttons set up in OnCreate open their panels with the banner's own
 * report position.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The one offer that stands under a warning: the starter pack, else the first offer of the day that is left, else a plain bundle.</summary>
public sealed class OfferBanner : MyBehaviour
{
    /// <summary>Where the offer was seen, for reports.</summary>
    private const int Position = 10;

    [Bound] private readonly LongShopItem starterShopItem = null!, superShopItem = null!;
    [Bound] private readonly Node tourItem = null!, shoppingCartItem = null!, endlessBoxItem = null!;
    [Bound("TourItem/Title")] private readonly MyText tourTitle = null!;
    [Bound("TourItem/Picture")] private readonly Image tourPicture = null!;
    [Bound] private readonly MyButton tourBuyBtn = null!, shoppingCartBtn = null!, endlessBoxBtn = null!;

    private ShopModel Shop => this.GetModel<ShopModel>();

    public override void AutoRefresh()
    {
        var chosen = Choose();
        // Compares direct children, so each node that Choose can return has to be one, or nothing
        // would be shown.
        foreach (var offer in Node.Children) offer.Active = offer == chosen;
        var giftType = Shop.GetTourShowType();
        tourTitle.Value = I18NMgr.GetCurStr(TourGiftPanel.GetTitle(giftType));
        // Type 1 gets the luggage, every other type the camper; both are set even when another
        // offer was chosen.
        tourPicture.SpriteName = giftType == 1 ? "luggage" : "camper";
    }

    protected override void OnCreate()
    {
        // Fills the bound fields, which are null until then, so it must precede the Clicked lines.
        PageBinding.Bind(this);
        tourBuyBtn.Clicked += () => TourGiftPanel.Open(Position);
        shoppingCartBtn.Clicked += () => ShoppingCartPanel.Open(Position, band: PanelType.Top);
        endlessBoxBtn.Clicked += () => EndlessBoxPanel.Open(Position);
    }

    private Node Choose()
    {
        // The order is the priority. The last line always yields a node, so the banner is never
        // empty.
        if (starterShopItem.IsCanShow()) return starterShopItem.Node;
        if (Shop.IsShowTodayTourGift()) return tourItem;
        if (PopOffer.IsCartDue) return shoppingCartItem;
        return PopOffer.IsTreasureDue ? endlessBoxItem : superShopItem.Node;
    }
}
