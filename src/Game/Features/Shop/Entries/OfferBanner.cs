using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The offer that stands under a warning: the first one that the player can have now. Without any it is away.</summary>
public sealed class OfferBanner : MyBehaviour
{
    /// <summary>Where the offer was seen, for reports.</summary>
    private const int Position = 10;

    private static readonly Offer[] Offers =
    [
        new("TourGiftPanel", "luggage", LanguageDefine.bundle_travel, LanguageDefine.daily_purchase_limit, LanguageDefine.btn_free,
            static () => PlayerArchitecture.S.GetModel<ShopModel>().IsShowTodayTourGift()),
        new("ShoppingCartPanel", "shopping-bags", LanguageDefine.shopcart_title, LanguageDefine.shopcart_des2, LanguageDefine.Subscribe_BtnDes1,
            static () => IsOn(FeatureDefine.ShoppingCart) && SaveDataMgr.S.GetData<ShoppingCartData>().CanBuy()),
        new(nameof(EndlessBoxPanel), "wrapped-gift", LanguageDefine.endless_treasure_title, LanguageDefine.endless_treasure_text, LanguageDefine.Subscribe_BtnDes1,
            static () => IsOn(FeatureDefine.EndlessTreasure)),
    ];

    [Bound] private readonly Image picture = null!;
    [Bound] private readonly MyText title = null!, words = null!;
    [Bound] private readonly MyButton buyBtn = null!;
    [Bound("BuyBtn/Label")] private readonly MyText buyTxt = null!;

    private Offer? shown;

    public override void AutoRefresh()
    {
        shown = Array.Find(Offers, offer => FeaturePanels.Has(offer.Panel) && offer.IsOpen());
        Node.Active = shown != null;
        if (shown == null) return;
        picture.SpriteName = shown.Picture;
        title.Value = I18NMgr.GetCurStr(shown.Title);
        words.Value = I18NMgr.GetCurStr(shown.Words);
        buyTxt.Value = I18NMgr.GetCurStr(shown.Button);
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        buyBtn.Clicked += () => FeaturePanels.Open(shown!.Panel, Position);
    }

    private static bool IsOn(FeatureDefine feature) => PlayerArchitecture.S.GetSystem<FeatureSystem>().IsEnabled(feature);

    private sealed record Offer(string Panel, string Picture, LanguageDefine Title, LanguageDefine Words, LanguageDefine Button, Func<bool> IsOpen);
}
