/*
 * Keeps the rules of the egg series: which pack is on offer, whether it is paid for, and what its
 * eggs hold. Assign draws the contents of all rounds in advance and saves them, so a later claim
 * hands out what is recorded instead of drawing again. The state lives in the saved data;
 * groupIndex is the round, counted from 0, and moves on only when a round's last egg is given.
 */
using TableDataConfig;
using ZendaFramework;
using static MainGame.HolidayOffers;

namespace MainGame;

/// <summary>The pumpkin night: each pack brings a row of eggs, which open one at a time.</summary>
public sealed partial class EasterBasketSystem() : PackSeriesSystem(new(EVENT_START_TIME, EVENT_END_TIME))
{
    public const string EVENT_START_TIME = "10-30 00:00:00", EVENT_END_TIME = "11-09 00:00:00";

    private const int EggsOfLastRound = 6;

    /// <summary>
    /// In round 0 one purchase is enough (1 &gt; 0); once groupIndex is 1, the same count no longer
    /// is, and the next pack must be bought.
    /// </summary>
    public override bool IsPackBought => Data.buyCount > Data.groupIndex;

    protected override bool HasPacks => Data.groups.Count > 0;

    protected override IEnumerable<StrategyRow> Strategies => Table<EasterBasketStrategyConfig>().data.Values;

    private static HalloweenData25 Data => SaveDataMgr.S.GetData<HalloweenData25>();

    public HalloweenData25 GetData() => Data;

    public override DateTime GetServerTime() => GameClock.S.EasterBasketModelTime;

    /// <summary>
    /// groupIndex stays on the last round after its end, so the received marks must also show that
    /// all its eggs are taken.
    /// </summary>
    public override bool IsOver() =>
        Data.groupIndex >= iapMaxIndex
        && Data.bonusReceiveMap.GetValueOrDefault(Data.groupIndex) is { Count: >= EggsOfLastRound } eggs
        && !eggs.ContainsValue(false);

    public int GetPackId() => Data.groups.ElementAtOrDefault(Data.groupIndex);

    public override int GetShopId() => Table<EasterBasketPackConfig>().Get(GetPackId())?.shop_id ?? -1;

    public int GetEggs() => Data.GetBundleCount();

    /// <summary>The rows that tell what each egg of this round may hold.</summary>
    public List<int> GetBonusConfigIds() =>
        [.. Table<EasterBasketEggConfig>().data[Data.groupIndex + 1].egg_level.Select(level => GetBonusId(GetPackId(), level))];

    protected override void CountPurchase() => Data.AddBuyCount();

    protected override void Assign(List<int> packs)
    {
        // Each row is one round and takes the pack at the same place, so packs needs at least as
        // many entries as the table has rows.
        var rounds = Table<EasterBasketEggConfig>().data.Values.Select(row => row.egg_level).Index().ToList();
        Data.SetGroup(packs);
        Data.SetGroupIndex(0);
        Data.SetBonusRewardMap(rounds.ToDictionary(
            round => round.Index, round => round.Item.Select(level => DrawEgg(packs[round.Index], level)).Index().ToDictionary()));
        Data.SetBonusIconMap(rounds.ToDictionary(round => round.Index, round => round.Item.Index().ToDictionary()));
        // Sent last, so that listeners find the complete record.
        EnumEventSystem.S.Send(EventID.EasterBasketUnlock);
    }

    /// <summary>
    /// Levels count from 1: level 1 is the pack's first egg entry.
    /// </summary>
    private static int GetBonusId(int packId, int level) => Table<EasterBasketPackConfig>().data[packId].eggs[level - 1];

    private static List<(int, int)> DrawEgg(int packId, int level)
    {
        var bonus = Table<EasterBasketBonusConfig>().data[GetBonusId(packId, level)];
        List<(int, int)> rewards = [(bonus.prop1_id, Draw(bonus.prop1_amount, bonus.prop1_weight, bonus.prop1_bonus))];
        // An id of 0 means that the egg holds only one prize.
        if (bonus.prop2_id != 0) rewards.Add((bonus.prop2_id, Draw(bonus.prop2_amount, bonus.prop2_weight)));
        return rewards;
    }
}
