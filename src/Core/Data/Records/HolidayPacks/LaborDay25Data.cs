using ZendaFramework;

namespace MainGame;

/// <summary>The picnic.</summary>
public sealed class LaborDay25Data : IDataClass
{
    /// <summary>Free rewards by the pack's place in <see cref="groups"/>: items and their numbers.</summary>
    public Dictionary<int, List<(int, int)>> bonusRewardMap { get; set; } = [];

    /// <summary>The packs chosen for this player, in order; empty until the event begins.</summary>
    public List<int> groups { get; set; } = [];

    public int buyCount { get; set; }

    /// <summary>The pack on offer, as its place in <see cref="groups"/>.</summary>
    public int groupIndex { get; set; }

    /// <summary>The free rewards that were claimed.</summary>
    public Dictionary<int, bool> bonusMap { get; set; } = [];

    public void AddBuyCount() => buyCount = Changed(Counts.Add(buyCount, 1));

    public void RecivedBonus(int index)
    {
        if (bonusMap.TryAdd(index, true)) SetDataDirty();
    }

    public void SetGroup(List<int> packs) => groups = Changed(packs);

    public void SetGroupIndex(int index) => groupIndex = Changed(index);

    public void SetGonusRewardMap(Dictionary<int, List<(int, int)>> rewards) => bonusRewardMap = Changed(rewards);

    public List<(int, int)>? GetGonusRewardMap(int index) => bonusRewardMap.GetValueOrDefault(index);

    public void Reset()
    {
        bonusRewardMap.Clear();
        bonusMap.Clear();
        groups.Clear();
        buyCount = 0;
        groupIndex = Changed(0);
    }
}
