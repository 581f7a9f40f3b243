/*
 * Shows one holiday pack with its prices, rewards, purchases left and countdown, all read from the
 * subclass. Opening fills the screen and starts a timer of one second; a purchase event fills it
 * again, so that a series moves on to its next pack. The panel closes itself when the time is over
 * or no purchase is left.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;
using static System.FormattableString;

namespace MainGame;

/// <summary>Sells a holiday's present pack, for as long as the holiday lasts and the player may buy one.</summary>
public abstract class HolidayPackPanel : OfferPanel
{
    [Bound] private readonly Node rewards = null!;
    [Bound] private readonly MyButton buyBtn = null!, close = null!, mask = null!;
    [Bound] private readonly MyText txtLimit = null!;
    [Bound("Sheet/Time/Label")] private readonly MyText txtTime = null!;
    [Bound("Sheet/Mark/Body/Label")] private readonly MyText txtMutiple = null!;
    [Bound("Sheet/OldPrice/Label")] private readonly MyText oldPrice = null!;
    [Bound("Sheet/BuyBtn/Label")] private readonly MyText newPrice = null!;

    private HolidayPackRow? currentPack;

    protected TemporaryEventsModel Events => this.GetModel<TemporaryEventsModel>();

    protected abstract HolidayPackRow? Pack { get; }

    protected abstract string TimeLeft { get; }

    protected abstract (int Left, int Most) Purchases { get; }

    /// <summary>When this offer is sold out, the queue goes on to the next.</summary>
    protected override bool Outcome => IsBought && Purchases.Left > 0;

    /// <summary>Gives an item and its number. A pack's own items come with its purchase, not from here.</summary>
    public void GiveReward(int[] rewardInfo)
    {
        // An array with fewer than two numbers, or null, gives nothing; numbers after the second
        // are ignored.
        if (rewardInfo is [var item, var count, ..]) this.GetModel<ItemModel>().AddItem(item, count);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        RefreshUI();
        // The timer does not run at once, so the label is set here first.
        txtTime.Value = TimeLeft;
        TweenHelper.AddTimer(-1, 1, UpdateCountdown, Node, isImmeExecute: false);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(buyBtn, OnBuyBtn);
        OnClick(close, CloseSelfPanel);
        OnClick(mask, CloseSelfPanel);
        RegisterEvent(EventID.OnTemporaryEventsPurchaseChanged, OnTemporaryEventsPurchaseChanged);
    }

    private void RefreshUI()
    {
        // Without a pack the old texts stay, but currentPack is now null and the buy button does
        // nothing.
        if ((currentPack = Pack) is not { } pack) return;
        oldPrice.Value = Invariant($"${pack.old_price}");
        newPrice.Value = GameIAPMgr.S.GetShopItemInfoById(pack.shop_id)?.StorePrice ?? "";
        txtMutiple.Value = Invariant($"{pack.valuex}X");
        // Zip stops at the shorter side, so prizes beyond the fourth keep what the layout gave
        // them.
        foreach (var (prize, reward) in rewards.AllBelow<Prize>().Zip([pack.reward1, pack.reward2, pack.reward3, pack.reward4]))
            prize.Show(reward[0], reward[1]);
        var (left, most) = Purchases;
        txtLimit.Value = I18NMgr.GetCurStr(LanguageDefine.holiday_left, left, most);
        buyBtn.Interactable = left > 0;
    }

    private void UpdateCountdown()
    {
        txtTime.Value = TimeLeft;
        // The end is recognised by the text itself, so TimeLeft has to return exactly
        // TemporaryEventsModel.Over.
        if (txtTime.Value == TemporaryEventsModel.Over) CloseSelfPanel();
    }

    private void OnBuyBtn()
    {
        // Buys the pack that was last drawn, not one looked up afresh, so the player pays for what
        // he sees.
        if (currentPack != null) Buy(currentPack.shop_id);
    }

    private void OnTemporaryEventsPurchaseChanged(int key, object?[] args)
    {
        RefreshUI();
        // The model counts a purchase before it sends this event, so Left is already the new
        // number.
        if (Purchases.Left < 1) CloseSelfPanel();
    }
}
