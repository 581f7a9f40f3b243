using TableDataConfig;

namespace MainGame;

/// <summary>The prizes of the lucky wheel, in the order in which they lie on it.</summary>
public sealed class SpinModel : IModel
{
    private static SpinConfig Table => TableMgr.S.tableCfg.GetDataConfig<SpinConfig>();

    public SpinConfigClass? GetSpinItem(int id) => Table.Get(id);

    public IEnumerable<SpinConfigClass> GetSpinConfigs() => Table.data.Values;
}
