using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Which land lies behind the screens, and what it is called. Lands are painted from their number, so every one of them is
/// there at any time.
/// </summary>
public sealed partial class LandSystem : ISystem
{
    /// <summary>The land behind the levels that count for an island race. No journey leads there.</summary>
    public const int IslandRushLand = 1001;

    private static int CurLevel => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    private static LandData Lands => SaveDataMgr.S.GetData<LandData>();

    private static LandConfig Table => TableMgr.S.tableCfg.GetDataConfig<LandConfig>();

    private LandModel Model => this.GetModel<LandModel>();

    public void OnInit()
    {
        if (Lands.curBgId < 1) Lands.SetCurBg(GetCurBgIdByCurLevel());
        EnumEventSystem.S.Register(EventID.LevelPass, OnLevelPass);
    }

    public void OnDeinit() => EnumEventSystem.S.UnRegister(EventID.LevelPass, OnLevelPass);

    /// <summary>The land that the player has arrived in: it lies behind the home and the result screen.</summary>
    public int GetCurBg() => GetBgByLandId(Lands.curBgId);

    public (int LandId, int Bg) GetCurBgAndLandId() => (Lands.curBgId, GetCurBg());

    /// <summary>The land that is painted for an id: the first one where the journey has no such land.</summary>
    public int GetBgByLandId(int landId) => Table.Get(landId) == null ? 1 : landId;

    /// <summary>The land behind a level.</summary>
    public int GetBgLevel(int level) => GetBgByLandId(Model.GetLandId(level));

    public int GetBgByCurLevel() => GetBgLevel(CurLevel);

    public string GetLandIconByLandId(int landId) => landId == 1 && Switches.IsNewLand ? "landicon_59" : GetLand(landId).icon;

    public string GetCurIcon() => GetLandIconByLandId(GetCurBg());

    public int GetCurBgIdByCurLevel() => Model.GetLandId(CurLevel);

    /// <summary>The player's next level lies in another land, and the arrival there was not shown yet.</summary>
    public bool IsNeedBgAnim() =>
        GetCurBgIdByCurLevel() != GetCurBg() && !(Switches.IsNewGuide && (GetCurBg(), GetCurBgIdByCurLevel()) == (1, 2));

    /// <summary>A land that the player has passed through completely still has a box for him.</summary>
    public bool HomeBtnRedPoint()
    {
        var system = this.GetSystem<LevelSystem>();
        return Enumerable.Range(1, Model.GetLandId(CurLevel - 1)).Skip(LandModel.FirstLand - 1).Any(system.CanReiveBox);
    }

    public string GetTitleByLandId(int landId) =>
        I18NMgr.GetCurStr(landId == 1 && Switches.IsNewLand ? "landscape_V3_39_1" : GetLand(landId).title);

    public string GetTitleByLevel(int level) => GetTitleByLandId(Model.GetLandId(level));

    public string GetTitleByCurLevel() => GetTitleByLevel(CurLevel);

    /// <summary>What is said on arrival in the land of the current level.</summary>
    public string GetBgTurtleTxt() => I18NMgr.GetCurStr(GetLand(GetCurBgIdByCurLevel()).turtle);

    /// <summary>The land's levels as the table writes them: "11-25".</summary>
    public string GetLevels(int landId) => GetLand(landId).levels;

    public int GetBox(int landId) => GetLand(landId).boxId;

    public LandProgress GetProgress(int landId)
    {
        var system = this.GetSystem<LevelSystem>();
        var levels = Model.GetLandLevels(landId) ?? [];
        return new(
            levels.Count, levels.Count(system.LevelIsMax),
            levels.Sum(level => SaveDataMgr.S.GetData<LevelsData>().GetLevelDataInfo(level)?.Star ?? 0),
            levels.Count(level => system.GetLevelConfig(level).bonusType != 0), levels.Count(system.LevelIsBonusMax));
    }

    /// <summary>What the land's box may hold, without taking it; null when it has nothing for the player.</summary>
    public (int Item, int Count)? LookIntoBox(int landId) => Draw(landId, isTaken: false);

    /// <summary>Gives the player what is in the box of a complete land, once. Null when there is nothing to take.</summary>
    public (int Item, int Count)? TakeBox(int landId)
    {
        if (!this.GetSystem<LevelSystem>().CanReiveBox(landId) || Draw(landId, isTaken: true) is not { } reward) return null;
        Lands.SetReceive(landId);
        return reward;
    }

    private (int, int)? Draw(int landId, bool isTaken) =>
        this.GetSystem<BoxSystem>().OpenBox(GetBox(landId), ItemReason.LandBox, isTaken) is [var item, var count] ? (item, count) : null;

    private void OnLevelPass(int key, object?[] args) => PreLoadNextLand(null);

    private static LandConfigClass GetLand(int landId) =>
        Table.Get(landId) ?? throw new ArgumentOutOfRangeException(nameof(landId), landId, null);
}
