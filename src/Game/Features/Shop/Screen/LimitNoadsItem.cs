using ZendaFramework;

namespace MainGame;

/// <summary>No ads for ever at a special price. This build offers it to nobody.</summary>
public sealed class LimitNoadsItem : TimedShopItem
{
    public override bool IsCanShow() => this.GetModel<ShopModel>().LimitShopCanShow();

    protected override string Format(int secondsLeft) => DateHelper.FormatLeftTimeShort(secondsLeft);
}
