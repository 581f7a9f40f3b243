/*
 * Draws the buy button from what ShoppingCartPanel passes to Show each time it refreshes the bag.
 * All looks follow from the arguments; only the last number of picks is kept, so that the effects
 * play when the number changes and not on every refresh.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Under the bag: offers to fill it while it is empty, then names its price beside what that saves, if it has one.</summary>
public sealed class CartBuyButton : MyBehaviour
{
    private const float EmptyWidth = 736, PricedWidth = 536, ResizeSeconds = 0.15f;
    private const float SmallestBadge = 0.8f, GrowSeconds = 0.2f;

    private static readonly ParticleStyle Cheer = Flourish.Bits("twinkle", 24, "#FFE27A");

    [Bound] private readonly Node face = null!, badge = null!, oldPrice = null!, noEf1 = null!, maxEf1 = null!;
    [Bound] private readonly Particles maxEf2 = null!;
    [Bound("Face/BuyBtn/Label")] private readonly MyText caption = null!;
    [Bound("OldPrice/Label")] private readonly MyText oldPriceTxt = null!;
    [Bound] private readonly MyText offTxt = null!;

    private int shownPicks;

    /// <param name="most">The picks of a full bag.</param>
    /// <param name="offer">Null when there is no price for so many.</param>
    public void Show(int picks, int most, (ShopItemInfo Product, int Discount)? offer)
    {
        // A missing offer compares as false here, so isSaving also vouches for the offer that is
        // unwrapped further down.
        var isSaving = offer is { Discount: > 0 } && OutsideServices.Store.HasPrices;
        face.KillTweens();
        face.SizeTo(face.Size with { X = isSaving ? PricedWidth : EmptyWidth }, ResizeSeconds);
        // An empty bag gets the invitation, a packed one its price, and a dash where no offer
        // exists for that number.
        caption.Value = picks == 0 ? I18NMgr.GetCurStr(LanguageDefine.btn_best_offer) : offer?.Product.StorePrice ?? "-";
        noEf1.Active = picks == 0;
        maxEf1.Active = maxEf2.Node.Active = isSaving && picks >= most;
        if (maxEf1.Active && picks != shownPicks) maxEf2.Play();
        oldPrice.Active = badge.Active = isSaving;
        // The badge grows with the bag: of 6 things, 1 pick gives 0 and scale 0.8, 3 give 0.4 and
        // 0.88, 6 give 1 and full size. Math.Max avoids dividing by zero when a full bag is a
        // single thing.
        if (isSaving && picks != shownPicks) ShowSaving(offer!.Value.Product, offer.Value.Discount, (picks - 1f) / Math.Max(1, most - 1));
        // Comes last, because the checks above compare with the former number.
        shownPicks = picks;
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        maxEf2.Style = Cheer;
    }

    private void ShowSaving(ShopItemInfo product, int discount, float fullness)
    {
        oldPriceTxt.Value = product.displayOldPrice;
        offTxt.Value = $"{discount}%\nOFF";
        badge.KillTweens();
        badge.ScaleTo(float.Lerp(SmallestBadge, 1, fullness), GrowSeconds);
        Get<Animator>()!.Play("Trigger");
    }
}
