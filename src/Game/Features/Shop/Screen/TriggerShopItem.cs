/*
 * Gives entries with the ids -100 to -109 a title and a button that opens the matching offer.
 * Offer looks both up by id: OnCreate takes the title from it, and a click takes the action. The
 * entries are shown only while IOSChecking is on.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>A way to an offer that has its own level or date, so that a store's reviewer can see all that is sold.</summary>
public sealed class TriggerShopItem : ShopItemBase
{
    /// <summary>Where the offer was opened, for reports.</summary>
    private const int Position = 100;

    [Bound] private readonly MyText title = null!;

    /// <summary>
    /// Worked out anew at each use, so id has to be set before OnCreate reads the title. An
    /// unlisted id gives an empty title and a button that does nothing.
    /// </summary>
    private (string Title, Action? Open) Offer => id switch
    {
        -100 => ("Travel Bundle1", () => TourGiftPanel.Open(Position, giftType: 1)),
        -101 => ("Travel Bundle2", () => TourGiftPanel.Open(Position, giftType: 2)),
        -102 => ("Travel Bundle3", () => TourGiftPanel.Open(Position, giftType: 3)),
        -103 => ("Shopping Cart Bundle Low", () => ShoppingCartPanel.Open(Position, ShoppingCartPanel.LowGroup)),
        -104 => ("Shopping Cart Bundle High", () => ShoppingCartPanel.Open(Position, ShoppingCartPanel.HighGroup)),
        -105 => ("Endless Treasure", () => EndlessBoxReleasePanel.Open(Position)),
        -106 => ("Father's Pack", () => Open<FoolDayReleasePackPanel>()),
        -107 => ("Deep Dive Journey", () => Open<DeepDiveJourneyReleasePanel>()),
        -108 => ("Juneteenth Day", () => Open<StPatricksDayReleasePanel>()),
        -109 => ("4th of July Day", () => Open<EasterBasketReleasePanel>()),
        _ => ("", null),
    };

    public override bool IsCanShow() => GlobalVar.IOSChecking;

    protected override void OnCreate()
    {
        // Has to come first, because it binds title. For an id without a catalogue record it
        // returns before adding its own buy listener, which leaves the button to the one added
        // below.
        base.OnCreate();
        title.Value = Offer.Title;
        BuyBtn.AddListener(OnTriggerBtnClick);
    }

    private static void Open<T>(params object?[] args) where T : AbstractPanel => UIMgr.S.OpenPanel<T>(args);

    private void OnTriggerBtnClick() => Offer.Open?.Invoke();
}
