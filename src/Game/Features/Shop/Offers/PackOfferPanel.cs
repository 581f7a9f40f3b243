using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>An offer of fixed packs from the catalogue. One purchase ends it.</summary>
public abstract class PackOfferPanel : OfferPanel
{
    protected override void OnBought() => CloseSelfPanel();

    /// <summary>
    /// Lets a button sell a pack: it gets the price, and the prizes beside it what the pack holds. That there are no ads is
    /// told by the layout's own picture. What is not sold has no button.
    /// </summary>
    protected void Sell(MyButton button, int shopId)
    {
        var pack = GameIAPMgr.S.GetShopItemInfoById(shopId);
        var goods = pack?.reward.Where(thing => thing is [not ItemId.NoAds, _]).ToList() ?? [];
        foreach (var (place, prize) in button.Node.Parent!.AllBelow<Prize>(includeInactive: true).Index())
        {
            prize.Node.Active = place < goods.Count;
            if (place < goods.Count) prize.Show(goods[place][0], goods[place][1]);
        }
        button.Node.Active = pack?.IsIAPItem() == true;
        button.Node.Find<MyText>("Label")!.Value = pack?.StorePrice ?? "";
        OnClick(button, () => Buy(shopId));
    }

    /// <summary>How much more than its price a pack is worth, as its sign says it.</summary>
    protected static string GetBonus(int shopId) =>
        $"+{TableMgr.S.tableCfg.GetDataConfig<ShopDataConfig>().Get(shopId)?.displayPercent ?? 0}%";
}
