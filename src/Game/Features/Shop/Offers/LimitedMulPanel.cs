/*
 * Offers four no-ads packs, each on its own button, under the countdown of the group offer. The
 * base classes handle the timer, the close button and closing after a purchase.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Four lengths of time without ads, side by side.</summary>
[UIInfoConfig(nameof(LimitedMulPanel))]
public sealed class LimitedMulPanel : TimedNoAdsPanel
{
    private const int ThreeDays = 37, OneWeek = 38, TwoWeeks = 39, ForEver = 40;

    [Bound] private readonly MyButton btn1 = null!, btn2 = null!, btn3 = null!, btn4 = null!, dim = null!;

    protected override int Window => ShopModel.NoAdsGroupId;

    /// <summary>
    /// Reports name 0, whatever position the panel was opened with.
    /// </summary>
    protected override int Location => 0;

    protected override void AddEvent()
    {
        base.AddEvent();
        Sell(btn1, ThreeDays);
        Sell(btn2, OneWeek);
        Sell(btn3, TwoWeeks);
        Sell(btn4, ForEver);
        OnClick(dim, OnCloseBtnClick);
    }
}
