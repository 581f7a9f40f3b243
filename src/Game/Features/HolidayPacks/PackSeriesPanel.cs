using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>What the screens of the holidays with gifts share: the time, the price and how many packs are left.</summary>
public abstract class PackSeriesPanel : OfferPanel
{
    [Bound] private readonly MyButton close = null!;
    [Bound] private readonly MyText avaliableTxt = null!;
    [Bound("Sheet/Body/Time/Label")] private readonly MyText timeTxt = null!;

    protected abstract PackSeriesSystem Series { get; }

    protected sealed override int Location => 0;

    /// <summary>No other offer follows one of these.</summary>
    protected sealed override bool Outcome => true;

    protected override void OnUIInit()
    {
        base.OnUIInit();
        var isOnSale = Series.IsUnlock();
        EverySecond(() =>
        {
            timeTxt.Value = Countdown.Of(Series.GetLeftSec());
            if (isOnSale && !Series.IsUnlock()) CloseSelfPanel();
        });
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, OnCloseBtn);
        RegisterEvent(EventID.OnIapRewardReceive, (_, _) => OnPackTaken());
    }

    /// <summary>The player has closed the popup that showed him what he bought.</summary>
    protected abstract void OnPackTaken();

    protected abstract void OnCloseBtn();

    protected void OnBuyBtn()
    {
        if (!Series.IsPackBought) Buy(Series.GetShopId());
    }

    protected void ShowTerms(MyButton buyBtn, int bought)
    {
        buyBtn.Node.Find<MyText>("Label")!.Value = GameIAPMgr.S.GetShopItemInfoById(Series.GetShopId())?.StorePrice ?? "";
        avaliableTxt.Value = I18NMgr.GetCurStr(LanguageDefine.holiday_left, PackSeriesSystem.PackCount - bought, PackSeriesSystem.PackCount);
    }

    /// <summary>A gift's number as the tables give it: one, or the lowest and the highest.</summary>
    internal static string FormatRange(int[] show) => string.Join('-', show.Take(2).Select(NumberHelper.ToCustomKFormat));
}
