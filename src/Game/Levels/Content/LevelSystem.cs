using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>What each level is, how it is dealt and how far the player has come, all by the player's word language.</summary>
public sealed partial class LevelSystem(Random random) : ISystem
{
    private const string DefaultBoard = "lv2072";

    public LevelSystem() : this(Engine.Current.Random)
    {
    }

    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static TableCfg Tables => TableMgr.S.tableCfg;

    private static HotFixData Downloads => SaveDataMgr.S.GetData<HotFixData>();

    /// <summary>What a level is; that of the level in progress is the one it was dealt by, whatever the tables say now.</summary>
    public LevelConfig GetLevelConfig(int level)
    {
        if (Levels.GetSaveData() is { baseCardDataList: not null, config: { } begun } saved && saved.level == level) return begun;
        var config = GetLocalConfig(level) is { } local && HasGridData(local.levelConfigName) ? local : GetDefaultLevelConfig(level);
        config.wins = Levels.GetLevelDataInfo(level)?.Wins ?? 0;
        return config;
    }

    /// <summary>Whether a board of that name was downloaded or ships with the game.</summary>
    public bool HasGridData(string levelConfigName) =>
        Downloads.GetGridData(levelConfigName) != null || AssetDataTable.S.GetAssetData(levelConfigName) != null;

    private static LevelConfig? GetLocalConfig(int level)
    {
        var language = WordLanguage.Of(WordHelper.GetConfigLanguage());
        return language == WordLanguage.English ? GetEnglishConfig(Downloads.Group, level) : FromTable(language.GetLevels(Tables), level);
    }

    private static LevelConfig? GetEnglishConfig(HotFixGroup group, int level)
    {
        try
        {
            return TryGetLevelConfig(group, level);
        }
        catch (Exception exception)
        {
            Log.e($"Level {level} of group {group} cannot be looked up: {exception}");
            return null;
        }
    }

    /// <summary>An English level as the players of a test group see it. Downloaded rows come before those of the table.</summary>
    private static LevelConfig? TryGetLevelConfig(HotFixGroup group, int level) =>
        Downloads.GetConfig(group.ToString(), level) ?? FromTable(group switch
        {
            HotFixGroup.B => Tables.GetDataConfig<En_B>(),
            HotFixGroup.C => Tables.GetDataConfig<En_C>(),
            HotFixGroup.D => Tables.GetDataConfig<En_D>(),
            _ => WordLanguage.English.GetLevels(Tables),
        }, level);

    private static LevelConfig? FromTable(ILevelTable table, int level) =>
        table.Find(GetRow(level)) is { } row ? new LevelConfig().Init(row with { id = level }) : null;

    /// <summary>
    /// A lesson needs the board that was made for it. The longer tutorial teaches the pile a level earlier and the stars last, so
    /// the third board goes to the end of it and the others move up.
    /// </summary>
    private static int GetRow(int level) => !Switches.IsNewGuide ? level : level switch { >= 3 and < 10 => level + 1, 10 => 3, _ => level };

    /// <summary>Stands in for a level that has no row or no board. It keeps the level's number, so progress goes on.</summary>
    private static LevelConfig GetDefaultLevelConfig(int level)
    {
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.level_file_notfound, new()
        {
            ["Level_Num"] = level,
            ["Level_Language"] = WordHelper.GetConfigLanguage().ToString(),
        });
        return new LevelConfig { id = level, levelConfigName = DefaultBoard, wordScoreValue = 500, bonusType = 1, bonusNum = "700" };
    }
}
