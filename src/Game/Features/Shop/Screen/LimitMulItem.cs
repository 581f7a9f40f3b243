using ZendaFramework;

namespace MainGame;

/// <summary>The week without ads. Its button leads to the choice between a week and for ever.</summary>
public sealed class LimitMulItem : TimedShopItem
{
    public override bool IsCanShow() => this.GetModel<ShopModel>().NewLimitShopCanShow();

    protected override void OnBuyBtn() => UIMgr.S.OpenPanel<LimitedTimeNewPanel>();
}
