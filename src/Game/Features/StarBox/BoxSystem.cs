using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Draws what comes out of a box.</summary>
public sealed class BoxSystem(Random random) : ISystem
{
    /// <summary>New players find coins only, since they do not know the boosters yet.</summary>
    private const int LastCoinLevel = 20;

    public BoxSystem() : this(Engine.Current.Random)
    {
    }

    /// <summary>Draws an item and its count; null when the box has nothing for the player.</summary>
    /// <param name="method">Why the player gets it, for reports.</param>
    /// <param name="review">The player gets what was drawn. Off, it is only a look at what may be inside.</param>
    public int[]? OpenBox(int boxId, int method, bool review)
    {
        if (TableMgr.S.tableCfg.GetDataConfig<BoxConfig>().Get(boxId) is not { } box || Draw(box) is not { } drawn) return null;
        var (item, count) = (box.itemid[drawn], box.num[drawn]);
        if (review) this.GetModel<ItemModel>().AddItem(item, count, method);
        return [item, count];
    }

    /// <summary>False for a box of boosters only, as long as the player's level allows none.</summary>
    public static bool HasDraw(int boxId) => TableMgr.S.tableCfg.GetDataConfig<BoxConfig>().Get(boxId) is { } box && GetWeights(box).Sum() > 0;

    private static int[] GetWeights(BoxConfigClass box)
    {
        var isForCoins = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() <= LastCoinLevel;
        return [.. box.itemid.Select((item, i) => isForCoins && item != ItemId.Coin ? 0 : box.chance[i])];
    }

    /// <summary>The place of the drawn item in its box.</summary>
    private int? Draw(BoxConfigClass box)
    {
        var weights = GetWeights(box);
        var rest = random.Next(weights.Sum());
        for (var i = 0; i < weights.Length; i++)
            if ((rest -= weights[i]) < 0) return i;
        return null;
    }
}
