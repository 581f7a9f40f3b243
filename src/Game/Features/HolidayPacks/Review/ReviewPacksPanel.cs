using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>All packs of a holiday in a list, so that a store's reviewer can buy each. Players never get here.</summary>
public abstract class ReviewPacksPanel : AbstractPanel
{
    [Bound] private readonly Node packs = null!;
    [Bound] private readonly MyButton close = null!;
    [Bound(Optional = true)] private readonly MyButton? mask = null;

    /// <summary>That of the layout's first row; the others follow it.</summary>
    protected abstract int FirstShopId { get; }

    protected virtual bool Sells => true;

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, CloseSelfPanel);
        if (mask != null) OnClick(mask, CloseSelfPanel);
        foreach (var (place, row) in packs.Children.Index()) Offer(row, FirstShopId + place);
    }

    private void Offer(Node row, int shopId)
    {
        if (GameIAPMgr.S.GetShopItemInfoById(shopId) is not { } pack) return;
        foreach (var (place, prize) in row.AllBelow<Prize>(includeInactive: true).Index())
        {
            prize.Node.Active = place < pack.reward.Length;
            if (prize.Node.Active) prize.Show(pack.reward[place][0], pack.reward[place][1]);
        }
        row.Find<MyText>("BuyBtn/Label")!.Value = pack.StorePrice;
        if (Sells) OnClick(row.Find<MyButton>("BuyBtn")!, () => GameIAPMgr.S.Buy(shopId));
    }
}
