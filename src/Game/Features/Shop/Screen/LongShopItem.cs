/*
 * Fills a shop entry from its catalogue record and its row in ShopDataConfig, and plays its
 * entrance. OnBaseAwake writes the signs, the coins and the other rewards when the entry is
 * created, and CreateItems keeps the cells it makes in itemList. Show with isPlayAnim later runs
 * ComeIn over the same list, so cells that are not in it do not take part.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A bundle: coins, and a row with the other things in it.</summary>
public class LongShopItem : ShopItemBase
{
    private const int GrandTour = 17;
    private const int LastLevelWithoutGrandTour = 42;

    /// <summary>More of them in a row become smaller.</summary>
    private const float WidestRow = 4;

    private const float FadeSeconds = 0.2f;
    private const float RowDelay = 0.3f;
    private const float CellDelay = 0.1f;

    private readonly List<LongShopListItem> itemList = [];

    [Bound(Optional = true)] private readonly MyText? coinTxt = null;
    [Bound(Optional = true)] private readonly Node? shopItemList = null;
    [Bound] private readonly Node limit = null!, bundle = null!;
    [Bound("Signs/Limit/Label")] private readonly MyText limitTxt = null!;
    [Bound("Signs/Bundle/Label")] private readonly MyText bundleTxt = null!;

    /// <summary>
    /// Entry 17 also needs a level above 42: it is hidden at 42 and may come at 43. IOSChecking
    /// lifts that condition, but not the one of the base class.
    /// </summary>
    public override bool IsCanShow() =>
        base.IsCanShow() && (id != GrandTour || GlobalVar.IOSChecking || SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() > LastLevelWithoutGrandTour);

    public override void Show(bool isPlayAnim)
    {
        base.Show(isPlayAnim);
        if (isPlayAnim) ComeIn().Forget();
    }

    protected override void OnBaseAwake(ShopItemInfo info)
    {
        base.OnBaseAwake(info);
        var entry = TableMgr.S.tableCfg.GetDataConfig<ShopDataConfig>().Get(id)!;
        limit.Active = entry.smallTitle.Length > 0;
        limitTxt.Value = limit.Active ? I18NMgr.GetCurStr(entry.smallTitle) : "";
        bundle.Active = entry.displayPercent > 0 && OutsideServices.Store.HasPrices;
        // The sign and its number have different limits: 0 hides the sign, 1 shows it with its
        // label untouched, and 50 writes "+50%".
        if (entry.displayPercent > 1) bundleTxt.Value = $"+{entry.displayPercent}%";
        coinTxt?.Value = Figures.Write(info.CountOf(ItemId.Coin));
        if (shopItemList != null) CreateItems(shopItemList, info);
    }

    private void CreateItems(Node row, ShopItemInfo info)
    {
        // The first child is the pattern for the cells. It is switched off after the copying, or
        // it would stand in the row as a cell without a reward.
        var template = row.Children[0];
        // Takes only pairs of item and count, and leaves out coins, which have their own text.
        foreach (var thing in info.reward.Where(reward => reward is [not ItemId.Coin, _]))
        {
            var item = template.Copy(row).Get<LongShopListItem>()!;
            item.SetIcon(ItemIcons.SpriteOf(thing[0]));
            item.SetTxt("×" + Figures.Write(thing[1]));
            itemList.Add(item);
        }
        template.Active = false;
        // Up to four cells keep the row's scale; five multiply it by 4 / 5 = 0.8. WidestRow is a
        // float, so the fraction is not cut off.
        if (itemList.Count > WidestRow) row.Scale *= WidestRow / itemList.Count;
    }

    /// <summary>The bundle first, then what is in it, thing by thing.</summary>
    private async Task ComeIn()
    {
        // The cells shrink to nothing before the body fades in, or they would appear with it and
        // not one by one.
        foreach (var item in itemList) item.Hide();
        var body = Node.GetOrAdd<Group>();
        body.Alpha = 0;
        body.FadeTo(1, FadeSeconds);
        await Wait.Seconds(RowDelay, Node);
        foreach (var item in itemList)
        {
            item.Show();
            await Wait.Seconds(CellDelay, Node);
        }
    }
}
