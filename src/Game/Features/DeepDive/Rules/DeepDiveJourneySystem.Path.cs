using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>The way along the path. It can be gone on after the week's end, until the next week is begun.</remarks>
public sealed partial class DeepDiveJourneySystem
{
    public int GetGroup() => Model.GetGroup();

    public int GetStage() => Model.GetStage();

    public DDJPurchasePriceClass? GetCurrentGroupPriceInfo() => Model.GetGroupTerms();

    public IReadOnlyList<DDJMainClass> GetCurrentGroupNodes() => Model.GetDeepDiveNodesForCurrentGroup();

    public DDJMainClass? GetCurrentNode() => GetCurrentGroupNodes().ElementAtOrDefault(GetStage());

    public DDJMainClass? GetNextPaymentNode() => GetCurrentGroupNodes().Skip(GetStage()).FirstOrDefault(node => node.IsPaid);

    public DDJMainClass? GetNodeById(int nodeId) => TableMgr.S.tableCfg.GetDataConfig<DDJMain>().Get(nodeId);

    public bool IsNodePurchaseRequired(int nodeId) => GetNodeById(nodeId) is { IsPaid: true };

    public bool HasEnoughPearlsForCurrentStage() => CanOpenWith(GetCollections());

    /// <summary>So many pearls are enough for the next node.</summary>
    public bool CanOpenWith(int pearls) => GetCurrentNode() is { IsPaid: false } node && pearls >= node.PearlCost;

    public bool HasPurchasedThisPeriod() => Model.HasPurchasedThisPeriod();

    public bool HasCompletedThisPeriod() => Model.HasCompletedThisPeriod();

    /// <summary>Trades pearls for a node's rewards and moves on, all at once. False unless it is the next node and the pearls are there.</summary>
    public bool TryClaim(DDJMainClass node)
    {
        if (node.id != GetCurrentNode()?.id || !HasEnoughPearlsForCurrentStage()) return false;
        // First, so that whoever hears of the pearls finds the next node current.
        AdvanceStage();
        RemoveCollections(node.PearlCost, ItemReason.DeepDiveStop);
        DiveReports.ReportReward(node);
        Items.AddItems(node.Rewards, ItemReason.DeepDiveStop);
        return true;
    }

    public void AdvanceStage()
    {
        if (Model.IsUnlocked()) Model.SetStage(GetStage() + 1);
    }

    /// <summary>Only a purchase within the week counts for the group.</summary>
    public void RecordPurchase()
    {
        if (IsActive()) Model.SetPurchasedThisPeriod(true);
    }

    /// <summary>Sells a node's product apart from the path: the order that travels with the purchase says so, also after a restart.</summary>
    public void BuyWithoutMoving(DDJMainClass node) => GameIAPMgr.S.Buy(node.ShopId, order: new SavedOrder { group = node.plan_id });

    private void OnPurchase(OnIAPPurchaseSuccess purchase)
    {
        if (purchase.Order != null || GetCurrentNode() is not { IsPaid: true } node || node.ShopId != purchase.Product.id) return;
        RecordPurchase();
        DiveReports.ReportReward(node);
        AdvanceStage();
    }
}
