using ZendaFramework;

namespace MainGame;

/// <summary>The first offer to a player who has seen an ad: a week without them, or for ever.</summary>
[UIInfoConfig(nameof(LimitedTimeNewPanel))]
public sealed class LimitedTimeNewPanel : TimedNoAdsPanel
{
    [Bound] private readonly MyButton btn1 = null!, btn2 = null!;

    protected override int Window => ShopModel.NoAdsGroupId;

    protected override int Location => 0;

    protected override void AddEvent()
    {
        base.AddEvent();
        Sell(btn1, ShopModel.NoAdsGroupId);
        Sell(btn2, ShopModel.FinalNoAdsId);
    }
}
