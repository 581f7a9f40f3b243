using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>What the rows of the paths mean.</summary>
public static class DiveNodes
{
    public static IEnumerable<DDJMainClass> All => TableMgr.S.tableCfg.GetDataConfig<DDJMain>().data.Values.OrderBy(node => node.id);

    public static IEnumerable<DDJMainClass> OfGroup(int group) => All.Where(node => node.plan_id == group);

    extension(DDJMainClass node)
    {
        /// <summary>It is bought in the store, not opened with pearls.</summary>
        public bool IsPaid => node.if_purchase == 1;

        public int PearlCost => node.need_item is [_, var cost, ..] ? cost : 0;

        public int ShopId => node.need_item is [var id, ..] ? id : 1;

        /// <summary>For a paid node only what is shown: the shop grants its own product.</summary>
        public List<(int Item, int Count)> Rewards =>
            [.. new[] { node.reward1, node.reward2, node.reward3 }.Where(reward => reward.Length >= 2).Select(reward => (reward[0], reward[1]))];
    }
}
