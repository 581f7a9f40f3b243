/*
 * Sells the packs one after the other, each followed by a free reward. Assign draws all rewards in
 * advance and saves them by place; a purchase raises buyCount, and TryClaim gives the reward saved
 * for the current place and moves groupIndex on. Comparing the two numbers tells whether the
 * current pack is paid for, so the index must move only with a claim.
 */
using TableDataConfig;
using ZendaFramework;
using static MainGame.HolidayOffers;

namespace MainGame;

/// <summary>The fool-day packs: each unlocks a free reward, which has to be taken before the next is sold.</summary>
public sealed class FoolDaySystem() : PackSeriesSystem(new(EVENT_START_TIME, EVENT_END_TIME))
{
    public const string EVENT_START_TIME = "09-05 00:00:00", EVENT_END_TIME = "09-11 00:00:00";

    /// <summary>
    /// At place 0 one purchase is enough (1 &gt; 0); after the claim the place is 1 and the same
    /// count no longer is.
    /// </summary>
    public override bool IsPackBought => Data.buyCount > Data.groupIndex;

    protected override bool HasPacks => Data.groups.Count > 0;

    protected override IEnumerable<StrategyRow> Strategies => Table<FoolDayStrategyConfig>().data.Values;

    private static LaborDay25Data Data => SaveDataMgr.S.GetData<LaborDay25Data>();

    public LaborDay25Data GetData() => Data;

    public override DateTime GetServerTime() => GameClock.S.FoolDayModelTime;

    /// <summary>
    /// The index reaches the last place before that pack is even bought, so the number of rewards
    /// taken has to agree as well.
    /// </summary>
    public override bool IsOver() => Data.bonusMap.Count >= PackCount && Data.groupIndex >= iapMaxIndex;

    /// <summary>The id of the pack on offer; 0 without one.</summary>
    public int GetCurGourpId() => Data.groups.ElementAtOrDefault(Data.groupIndex);

    public FoolDayPackConfigClass? GetConfig() => Table<FoolDayPackConfig>().Get(GetCurGourpId());

    public FoolDayBonusConfigClass? GetBonusConfig() => GetConfig() is { } pack ? Table<FoolDayBonusConfig>().Get(pack.bonusConfigId) : null;

    /// <summary>
    /// -1 stands for no pack on offer.
    /// </summary>
    public override int GetShopId() => GetConfig()?.shop_id ?? -1;

    public bool CanReciveBonus() => IsPackBought && !Data.bonusMap.ContainsKey(Data.groupIndex);

    /// <summary>Gives the free reward and puts the next pack on offer. Null when none is waiting.</summary>
    public List<(int, int)>? TryClaim()
    {
        // Kept because groupIndex changes below, while the reward belongs to the old place.
        var place = Data.groupIndex;
        if (!CanReciveBonus() || Data.GetGonusRewardMap(place) is not { } rewards) return null;
        // Has to run before the index moves, as GetConfig reads the pack at the current place.
        ReportReward(isFree: true, GetConfig()?.bonusConfigId ?? 0);
        this.GetModel<ItemModel>().AddItems(rewards, ItemReason.Gift);
        Data.RecivedBonus(place);
        // After the last pack the index stays put; the mark in bonusMap then prevents a second
        // claim.
        Data.SetGroupIndex(Math.Min(place + 1, iapMaxIndex));
        EnumEventSystem.S.Send(EventID.FoolDayMoelFreePackRecived);
        return rewards;
    }

    /// <summary>
    /// One call is enough: a claim leads to a pack that has yet to be bought, or ends the series.
    /// </summary>
    protected override List<(int Item, int Count)> ClaimRest() => TryClaim() ?? [];

    protected override void CountPurchase()
    {
        Data.AddBuyCount();
        // groupIndex has not moved yet, so this still names the pack just bought.
        ReportReward(isFree: false, GameIAPMgr.S.GetStoreKeyById(GetShopId()));
    }

    protected override void Assign(List<int> packs)
    {
        HashSet<int> drawn = [];
        Dictionary<int, List<(int, int)>> rewards = [];
        foreach (var (place, pack) in packs.Index())
        {
            var bonus = Table<FoolDayBonusConfig>().data[Table<FoolDayPackConfig>().data[pack].bonusConfigId];
            // Add is true only for the first pack with this bonusId. With ids 1, 1, 2 and an extra
            // of 5, the first and third packs get 5 more of the first prize, and the second gets
            // none.
            var welcome = drawn.Add(bonus.bonusId) ? bonus.prop1_firsttime : 0;
            rewards[place] =
            [
                (bonus.prop1_id, Draw(bonus.prop1_amount, bonus.prop1_weight, bonus.prop1_bonus) + welcome),
                (bonus.prop2_id, Draw(bonus.prop2_amount, bonus.prop2_weight)),
                (bonus.prop3_id, Draw(bonus.prop3_amount, bonus.prop3_weight)),
            ];
        }
        Data.SetGroup(packs);
        Data.SetGonusRewardMap(rewards);
        // Sent after both records are written, so that listeners see packs and rewards together.
        EnumEventSystem.S.Send(EventID.FoolDayModelPackUnlock);
        EventReportMgr.S.ReportEvent("fooldaymodel_bundle_active", EventPlatform.Firebase, single: false);
    }

    private static void ReportReward(bool isFree, object id) =>
        EventReportMgr.S.ReportEvent("fooldaymodel_bundle_reward", new() { ["free"] = isFree ? 1 : 0, ["id"] = id }, EventPlatform.Firebase, single: false);
}
