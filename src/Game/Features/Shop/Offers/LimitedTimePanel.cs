using ZendaFramework;

namespace MainGame;

/// <summary>The last offer, to a player whose week without ads is over: none for ever.</summary>
[UIInfoConfig(nameof(LimitedTimePanel))]
public sealed class LimitedTimePanel : TimedNoAdsPanel
{
    [Bound] private readonly MyButton buyBtn = null!, dim = null!;

    protected override int Window => GetStoreId();

    protected override void AddEvent()
    {
        base.AddEvent();
        Sell(buyBtn, GetStoreId());
        OnClick(dim, OnCloseBtnClick);
    }

    private int GetStoreId() => this.GetModel<ShopModel>().GetFinalNoadsStoreId();
}
