using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>An offer to play without ads, under a countdown. A player who is looking at it when it runs out may still buy.</summary>
public abstract class TimedNoAdsPanel : PackOfferPanel
{
    [Bound("Sheet/Time/Label")] private readonly MyText timeTxt = null!;
    [Bound] private readonly MyButton close = null!;

    /// <summary>The shop id whose time is counted down.</summary>
    protected abstract int Window { get; }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        EverySecond(RefreshTime);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, OnCloseBtnClick);
    }

    protected override void OnBought()
    {
        SendEvent(EventID.RefreshShopItems);
        base.OnBought();
    }

    protected void OnCloseBtnClick() => CloseSelfPanel("Close", 0);

    private void RefreshTime() => timeTxt.Value = DateHelper.FormatLeftTimeTwo(SaveDataMgr.S.GetData<ShopData>().GetSecondsLeft(Window));
}
