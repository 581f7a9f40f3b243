/*
 * Shows one shop pack, looked up by id, with its rewards and its old and new price, and lets the
 * player buy it or leave. Opening fills the tiles and starts a delay, after which the popup is
 * reported. Closing sooner sends that report at once, and a shared flag keeps it to one per
 * opening. A purchase closes the panel through OnBought.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The pack that is offered with the daily challenge.</summary>
[UIInfoConfig(nameof(DailyChallengeShopPanel))]
public sealed class DailyChallengeShopPanel : OfferPanel
{
    private const float EntranceSeconds = 0.66f;

    [Bound] private readonly MyButton buyBtn = null!, close = null!, dim = null!;
    [Bound] private readonly Node item = null!, rewardConncet = null!;
    [Bound("Sheet/OldPrice/Label")] private readonly MyText oldPrice = null!;
    [Bound("Sheet/+BuyBtn/Label")] private readonly MyText newPrice = null!;

    private int shopItemId;
    private bool isPopDue;

    /// <param name="shopItemId">The pack's id in the shop.</param>
    /// <param name="position">Where the popup was opened from, for reports.</param>
    public static void Open(int shopItemId, int position = 0) => UIMgr.S.OpenPanel<DailyChallengeShopPanel>(shopItemId, position);

    protected override void OnPanelOpen(object?[]? args)
    {
        // The base gets the position alone, as its first argument; the pack's id stays here.
        base.OnPanelOpen([ListHelper.TryGet(args, 1, 0)]);
        shopItemId = ListHelper.TryGet(args, 0, 0);
        if (GameIAPMgr.S.GetShopItemInfoById(shopItemId) is not { } pack)
        {
            // Without a pack nothing is shown, and isPopDue is not set on this path.
            CloseSelfPanel();
            return;
        }
        Refresh(pack);
        isPopDue = true;
        TweenHelper.Delay(EntranceSeconds, ReportPop, Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(buyBtn, () => Buy(shopItemId));
        OnClick(close, OnCloseBtn);
        OnClick(dim, OnCloseBtn);
    }

    protected override void OnBought() => CloseSelfPanel();

    protected override void OnClose()
    {
        base.OnClose();
        ReportPop();
    }

    private void Refresh(ShopItemInfo pack)
    {
        // Clears tiles of an earlier filling; ToArray takes a snapshot, since destroying a child
        // may change the list being walked.
        foreach (var shown in rewardConncet.Children.ToArray()) shown.Destroy();
        foreach (var goods in pack.reward)
        {
            var tile = item.Copy(rewardConncet);
            tile.Active = true;
            tile.Get<Prize>()!.Show(goods[0], goods[1]);
        }
        (oldPrice.Value, newPrice.Value) = (pack.displayOldPrice, pack.StorePrice);
    }

    private void OnCloseBtn() => CloseSelfPanel("Close", 0);

    private void ReportPop()
    {
        // Runs from the delay and from OnClose; whichever comes first clears the flag, so the
        // other does nothing.
        if (isPopDue) Report(GameReportEvents.bundle_pop, shopItemId, OpenPosition);
        isPopDue = false;
    }
}
