/*
 * Sells a single no-ads pack with its bonus and a countdown. The base classes fill the button and
 * prizes, report the tap and listen for purchases, while this one decides which purchase closes
 * it.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>No ads for ever and coins, at a special price. This build offers it to nobody.</summary>
[UIInfoConfig(nameof(LimitNoAdsPanel), isPermanent: true)]
public sealed class LimitNoAdsPanel : PackOfferPanel
{
    private const int ShopId = ShopModel.SpecialNoAdsId;

    [Bound("Sheet/Time/Label")] private readonly MyText timeTxt = null!;
    [Bound("Sheet/Value/Body/Label")] private readonly MyText displayPercent = null!;
    [Bound] private readonly MyButton buyBtn = null!, close = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        displayPercent.Value = GetBonus(ShopId);
        EverySecond(RefreshTime);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        Sell(buyBtn, ShopId);
        OnClick(close, Decline);
    }

    protected override void OnBought()
    {
        // The event comes for any purchase, so this closes only once the pack itself has been
        // counted. The count must therefore be raised before the event is sent.
        if (GameIAPMgr.S.iapSaveData.GetBuyCount(ShopId) > 0) base.OnBought();
    }

    private void RefreshTime() => timeTxt.Value = DateHelper.FormatLeftTimeShort(SaveDataMgr.S.GetData<ShopData>().GetSecondsLeft(ShopId));
}
