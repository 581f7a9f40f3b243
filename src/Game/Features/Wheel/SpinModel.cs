using TableDataConfig;

namespace MainGame;

/// <summary>The prizes of the lucky wheel, in the order in which they lie on it.</summary>
public sealed class SpinModel : IModel
{
    private static SpinConfig Table => TableMgr.S.tableCfg.GetDataConfig<SpinConfig>();

    public SpinConfigClass? GetSpinItem(int id) => Table.Get(id);

    /// <summary>Copies, so that a turn may change their weights.</summary>
    public List<SpinConfigClone> GetSpinConfigs() => CloneSpinConfigClass(Table.data.Values);

    private static List<SpinConfigClone> CloneSpinConfigClass(IEnumerable<SpinConfigClass> prizes) =>
        [.. prizes.Select(prize => new SpinConfigClone(prize.id, prize.itemid, prize.num, prize.icon) { chance = prize.chance, addChance = prize.add_chance })];

    /// <summary>A prize as one turn weighs it.</summary>
    public sealed record SpinConfigClone(int id, int itemid, int num, string icon)
    {
        public int chance { get; set; }

        /// <summary>Counts instead once the player has spun for an ad that day.</summary>
        public int addChance { get; set; }
    }
}
