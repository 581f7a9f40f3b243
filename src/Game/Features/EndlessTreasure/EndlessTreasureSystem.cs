using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The week's chain of boxes, opened one after another, and the starfish boxes beside it. The products of bought boxes hold nothing
/// themselves: their <see cref="SavedOrder"/> names the chain that they were bought in, and this system hands out the box.
/// </summary>
public sealed class EndlessTreasureSystem : ISystem
{
    /// <summary>The order's group for a box that is sold by itself.</summary>
    private const int NoChain = -1;

    /// <summary>More than play can fill; a damaged count would otherwise be paid for hours.</summary>
    private const int MostBoxesAtOnce = 100;

    private readonly EventRegister events = new(EnumEventSystem.S);

    /// <summary>A box of the chain was opened.</summary>
    public event Action<TreasureClaim>? Claimed;

    public static EndlessBoxConfig Boxes => TableMgr.S.tableCfg.GetDataConfig<EndlessBoxConfig>();

    public static StarFishBoxConfig StarfishBoxes => TableMgr.S.tableCfg.GetDataConfig<StarFishBoxConfig>();

    public static EndlessBoxSaveData Data => SaveDataMgr.S.GetData<EndlessBoxSaveData>();

    /// <summary>Below 1 when the treasure is shut.</summary>
    public int SecondsLeft => (int)Math.Min(Feature.GetLeftSec, int.MaxValue);

    /// <summary>A chain is known by the day on which it began.</summary>
    internal int Chain => DateOnly.FromDateTime(Feature.saveData.enableTime).DayNumber;

    private FeatureNode Feature => this.GetSystem<FeatureSystem>().GetFeature(nameof(FeatureDefine.EndlessTreasure))!;

    public static bool IsSold(EndlessBoxConfigClass box) => box.if_free == 1;

    /// <summary>0 is the box to open now, 1 the one after it.</summary>
    public static EndlessBoxConfigClass GetBox(int ahead) => Boxes.GetConfig(Data.unlockId + ahead)!;

    public void OnInit() => events.Register<OnIAPPurchaseSuccess>(OnPurchase);

    public void OnDeinit() => events.UnRegisterAll();

    /// <summary>Takes the next box if it is free, and asks the store for it if not.</summary>
    /// <param name="location">Where the screen was opened, for reports.</param>
    public void OpenNextBox(int location)
    {
        if (SecondsLeft < 1) return;
        var box = GetBox(0);
        if (!IsSold(box))
        {
            Claim(box, location);
            return;
        }
        TreasureReports.ReportBuyPress(box, location, Data.iapCount);
        GameIAPMgr.S.Buy(box.shopId, order: new SavedOrder { group = Chain, picks = [location] });
    }

    /// <summary>Sells a box's items without its starfish and its place in the chain.</summary>
    public void BuyAlone(EndlessBoxConfigClass box, Action<bool> callback) => GameIAPMgr.S.Buy(box.shopId, callback, new SavedOrder { group = NoChain });

    /// <summary>Grants every starfish box that the count has filled.</summary>
    public void CatchUp()
    {
        var end = Counts.Add(Data.starFishBoxId, MostBoxesAtOnce);
        for (var box = Data.starFishBoxId; box < end && Data.starFishCount >= StarfishBoxes.GetNeedFishCount(box); box++)
        {
            Give(StarfishBoxes.GetRewardId(box), StarfishBoxes.GetRewardCount(box));
            TreasureReports.ReportStarfishBox(box);
            Data.SetStarFishBoxId(box + 1);
        }
    }

    private void OnPurchase(OnIAPPurchaseSuccess purchase)
    {
        if (Boxes.data.Values.FirstOrDefault(row => IsSold(row) && row.shopId == purchase.Product.id) is not { } box) return;
        var order = purchase.Order ?? new SavedOrder { group = Chain };
        var isNext = order.group == Chain && SecondsLeft > 0 && Data.unlockId == box.id;
        if (isNext || order.group == NoChain) Data.AddIapCount();
        var isShown = order.group == NoChain || isNext && Claimed != null;
        if (isNext) Claim(box, order.picks.FirstOrDefault());
        else GiveItems(box);
        // The screen of the chain may have closed while the player was paying.
        if (!isShown && purchase.NotRestore) RewardPanel.Open([.. Boxes.GetRewards(box.id)!.Select(row => (row[0], row[1]))], close: null);
    }

    private void Claim(EndlessBoxConfigClass box, int location)
    {
        var starfishBox = Data.starFishBoxId;
        TreasureReports.ReportClaim(box, location);
        GiveItems(box);
        Data.SetUnlockId(GetBox(1).id);
        Data.AddStarFinish(box.starfish);
        CatchUp();
        Claimed?.Invoke(new(box, Data.starFishCount, starfishBox, Data.starFishBoxId));
    }

    private void GiveItems(EndlessBoxConfigClass box)
    {
        foreach (var reward in Boxes.GetRewards(box.id)!)
        {
            Log.i($"got endless reward:{reward[0]} count:{reward[1]}");
            Give(reward[0], reward[1]);
        }
    }

    private void Give(int item, int count)
    {
        this.GetModel<ItemModel>().AddItem(item, count, ItemReason.Gift);
        new ItemNumChangeEffect(item).Send();
    }
}
