/*
 * Sells today's travel pack in one of three layouts, chosen by gift type. OnPanelOpen settles the
 * type, then RefreshBundle shows the matching node and connects its buttons, and a timer counts
 * down to the end of the day. Both ways of closing go through Decline.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The travel pack of the day: one gift for beginners, later two or three, singly or all at once.</summary>
[UIInfoConfig(nameof(TourGiftPanel))]
public sealed class TourGiftPanel : PackOfferPanel
{
    /// <summary>
    /// The same id appears under several types, because each layout has its own button for it.
    /// </summary>
    private const int WildCards = 12, Hammers = 13, Shuffles = 14, FirstTwo = 15, AllThree = 16;

    /// <summary>The buttons of each type of gift, with what they sell.</summary>
    private static readonly (string Button, int ShopId)[][] Gifts =
    [
        [("GIftBtn1", WildCards)],
        [("GIftBtn12", WildCards), ("GIftBtn2", Hammers), ("GIftAllBtn", FirstTwo)],
        [("GIftBtn13", WildCards), ("GIftBtn23", Hammers), ("GIftBtn3", Shuffles), ("GIftAllBtn2", AllThree)],
    ];

    [Bound] private readonly Node sheet = null!;
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound("Sheet/Time/Label")] private readonly MyText endTimeText = null!;
    [Bound] private readonly MyButton close = null!, dim = null!;

    /// <inheritdoc cref="OfferPanel.Open{T}"/>
    /// <param name="giftType">Chooses among the three kinds; 0 for the one that suits the player's level.</param>
    public static void Open(int position, int openType = 0, int giftType = 0) => UIMgr.S.OpenPanel<TourGiftPanel>(position, openType, giftType);

    /// <summary>
    /// OfferBanner uses this as well, so tile and panel carry the same title.
    /// </summary>
    public static LanguageDefine GetTitle(int giftType) => giftType == 1 ? LanguageDefine.bundle_travel : LanguageDefine.bundle_travel2;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // A missing third argument counts as 0, as when OfferPanel.Open passes only two; 0 or less
        // falls back to the type from the model.
        var giftType = ListHelper.TryGet(args, 2, 0) is > 0 and var chosen ? chosen : this.GetModel<ShopModel>().GetTourShowType();
        title.Value = I18NMgr.GetCurStr(GetTitle(giftType));
        RefreshBundle(giftType);
        EverySecond(RefreshTime);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, OnBackBtn);
        OnClick(dim, OnBackBtn);
    }

    private void RefreshBundle(int giftType)
    {
        // The type is part of the node's name, so type 2 looks for Gift2. Without such a node
        // nothing is put on sale.
        if (sheet.Find($"Gift{giftType}") is not { } gift) return;
        // The other gifts are not switched off here, so the layout must keep them inactive.
        gift.Active = true;
        sheet.Size = gift.Size;
        // Types start at 1 and the array at 0: type 2 reads Gifts[1] and sells 12, 13 and 15. A
        // new layout needs its own row there.
        foreach (var (button, shopId) in Gifts[giftType - 1]) Sell(gift.FindBelow(button)!.Get<MyButton>()!, shopId);
    }

    private void RefreshTime()
    {
        // The time left until tomorrow begins: at 22:30 that is 5400 seconds.
        var left = DateHelper.GetToday().AddDays(1) - DateHelper.GetNow();
        endTimeText.Value = $"{I18NMgr.GetCurStr(LanguageDefine.bundle_count_down)} {DateHelper.FormatLeftTimeTwo((int)left.TotalSeconds)}";
    }

    private void OnBackBtn()
    {
        AudioHelper.PlaySound(2);
        Decline();
    }
}
