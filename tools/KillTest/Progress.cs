using System.Globalization;
using MainGame;

namespace Cardwise.KillTest;

/// <summary>The step that each record of the session has reached.</summary>
public sealed record Progress(int Player, int Items, int Result, int Board, int Shop)
{
    /// <summary>All records are of the same moment.</summary>
    public bool IsWhole => new[] { Items, Result, Board, Shop }.All(step => step == Player);

    public static Progress Load()
    {
        var records = SaveDataMgr.S;
        var levels = records.GetData<LevelsData>();
        return new Progress(
            int.Parse(records.GetGameData().uid, CultureInfo.InvariantCulture),
            records.GetData<ItemData>().GetItemNum(ItemId.Star),
            levels.GetLevelData(1).maxScore,
            levels.GetSaveData()?.score ?? 0,
            records.GetData<ShopData>().buyCount);
    }
}
