using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>What the player has reached in the levels of the present word language.</remarks>
public sealed partial class LevelSystem
{
    /// <summary>The points that earn three stars.</summary>
    public int GetScoreSum(int level) => GetLevelConfig(level).wordScoreValue;

    /// <summary>The points that a points goal asks for. They do not depend on the level's target.</summary>
    public int GetBonusScore(int score, float bonus) => (int)bonus;

    /// <summary>All stars, and the bonus goal where there is one.</summary>
    public bool LevelIsMax(int level) =>
        Levels.GetLevelDataInfo(level) is { StarMax: true } result && (result.Bonus || GetLevelConfig(level).bonusType == 0);

    public bool LevelIsStarMax(int level) => Levels.GetLevelDataInfo(level) is { StarMax: true };

    public bool LevelIsBonusMax(int level) =>
        Levels.GetLevelDataInfo(level) is { Bonus: true } && GetLevelConfig(level).bonusType != 0;

    public int GetMaxLevelCount() => CountLevels(LevelIsMax);

    public int GetMaxStarLevelCount() => CountLevels(LevelIsStarMax);

    public int GetBounsLevelCount() => CountLevels(LevelIsBonusMax);

    /// <summary>Every level of the land is complete and its box still waits.</summary>
    public bool CanReiveBox(int landId) =>
        this.GetModel<LandModel>().GetLandLevels(landId) is { } levels && levels.TrueForAll(LevelIsMax)
        && !SaveDataMgr.S.GetData<LandData>().GetLandReceive(landId);

    public bool IsHaveLandSpaceReward()
    {
        var current = this.GetModel<LandModel>().GetLandId(Levels.GetCurLevel());
        return TableMgr.S.tableCfg.GetDataConfig<LandConfig>().data.Keys.Any(land => land <= current && CanReiveBox(land));
    }

    private static int CountLevels(Func<int, bool> test) => Enumerable.Range(1, Levels.GetCurLevel()).Count(test);
}
