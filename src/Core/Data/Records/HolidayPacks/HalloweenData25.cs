using ZendaFramework;

namespace MainGame;

/// <summary>
/// The pumpkin night, whose pumpkins are called eggs. The maps are by the pack's place in <see cref="groups"/>, then by egg;
/// a reward is an item and its number.
/// </summary>
public sealed class HalloweenData25 : IDataClass
{
    public Dictionary<int, Dictionary<int, List<(int, int)>>> bonusRewardMap { get; set; } = [];

    /// <summary>The eggs' levels, which choose their pictures.</summary>
    public Dictionary<int, Dictionary<int, int>> bonusIconMap { get; set; } = [];

    /// <summary>The eggs that were claimed.</summary>
    public Dictionary<int, Dictionary<int, bool>> bonusReceiveMap { get; set; } = [];

    /// <summary>From when on each egg can be claimed.</summary>
    public Dictionary<int, Dictionary<int, DateTime>> bonusTimeMap { get; set; } = [];

    public int buyCount { get; set; }

    /// <summary>The pack on offer, as its place in <see cref="groups"/>.</summary>
    public int groupIndex { get; set; }

    /// <summary>The packs chosen for this player, in order; empty until the event begins.</summary>
    public List<int> groups { get; set; } = [];

    public void AddBuyCount() => buyCount = Changed(Counts.Add(buyCount, 1));

    public void SetGroup(List<int> packs) => groups = Changed(packs);

    public void SetGroupIndex(int index) => groupIndex = Changed(index);

    public void SetBonusRewardMap(Dictionary<int, Dictionary<int, List<(int, int)>>> rewards) => bonusRewardMap = Changed(rewards);

    public void SetBonusIconMap(Dictionary<int, Dictionary<int, int>> levels) => bonusIconMap = Changed(levels);

    public List<(int, int)>? GetBonusRewardMap(int pack, int egg) => bonusRewardMap.GetValueOrDefault(pack)?.GetValueOrDefault(egg);

    public int GetBonusIcon(int pack, int egg) => bonusIconMap.GetValueOrDefault(pack)?.GetValueOrDefault(egg, 1) ?? 1;

    public void SetBonusTime(int pack, int egg, DateTime time) => GetEggs(bonusTimeMap, pack)[egg] = Changed(time);

    /// <summary>The smallest date for an egg without a time.</summary>
    public DateTime GetBonusTime(int pack, int egg) => bonusTimeMap.GetValueOrDefault(pack)?.GetValueOrDefault(egg) ?? default;

    public void RecivedBonus(int pack, int egg)
    {
        GetEggs(bonusReceiveMap, pack)[egg] = Changed(true);
        new EasterBasketEggRecived(pack, egg).Send();
    }

    public bool GetRecivedBonus(int pack, int egg) => bonusReceiveMap.GetValueOrDefault(pack)?.GetValueOrDefault(egg) ?? false;

    public (bool HasTime, bool CanClaim, bool IsClaimed) BonusCanReceive(int pack, int egg)
    {
        var time = GetBonusTime(pack, egg);
        var hasTime = time != default;
        var isClaimed = GetRecivedBonus(pack, egg);
        return (hasTime, hasTime && !isClaimed && GameClock.S.EasterBasketModelTime >= time, isClaimed);
    }

    public bool IsLastEgg(int pack, int egg) => egg + 1 >= GetEggCount(pack);

    /// <summary>The number of eggs of the pack on offer.</summary>
    public int GetBundleCount() => GetEggCount(groupIndex);

    public void Reset()
    {
        bonusRewardMap.Clear();
        bonusIconMap.Clear();
        bonusReceiveMap.Clear();
        bonusTimeMap.Clear();
        groups.Clear();
        buyCount = 0;
        groupIndex = Changed(0);
    }

    private int GetEggCount(int pack) => bonusRewardMap.GetValueOrDefault(pack)?.Count ?? 0;

    private static Dictionary<int, T> GetEggs<T>(Dictionary<int, Dictionary<int, T>> packs, int pack)
    {
        if (!packs.TryGetValue(pack, out var eggs)) packs[pack] = eggs = [];
        return eggs;
    }
}
