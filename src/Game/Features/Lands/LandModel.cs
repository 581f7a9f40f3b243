using System.Globalization;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The lands that the levels lead through.</summary>
public sealed class LandModel : IModel
{
    private readonly Dictionary<int, List<int>> levels = [];

    /// <summary>Where the journey begins: the longer tutorial takes up the whole first land.</summary>
    public static int FirstLand => Switches.IsNewGuide ? 2 : 1;

    /// <summary>The land from whose list the player last began a level; -1 for none.</summary>
    public int curLandId { get; set; } = -1;

    public void OnInit()
    {
        foreach (var land in TableMgr.S.tableCfg.GetDataConfig<LandConfig>().data.Values)
        {
            var ends = land.levels.Split('-').Select(level => int.Parse(level, CultureInfo.InvariantCulture)).ToList();
            levels[land.id] = [.. Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)];
        }
    }

    /// <summary>The land of a level; 0 when it lies in none.</summary>
    public int GetLandId(int level) => levels.FirstOrDefault(land => level >= land.Value[0] && level <= land.Value[^1]).Key;

    /// <summary>The levels of a land, or null when there is no such land.</summary>
    public List<int>? GetLandLevels(int landId) => levels.GetValueOrDefault(landId);

    /// <summary>The levels of all lands of the journey, land by land.</summary>
    public List<List<int>> GetLandMap() => [.. levels.Values.Skip(FirstLand - 1)];

    /// <summary>The player's current level lies in this land or in a later one.</summary>
    public bool LandIsUnlock(int landId) => GetLandId(SaveDataMgr.S.GetData<LevelsData>().GetCurLevel()) >= landId;

    /// <summary>Announces the next booster, special card or land after a level; empty when nothing more comes.</summary>
    public string GetLevelPreview(int level)
    {
        var next = TableMgr.S.tableCfg.GetDataConfig<LevelPreviewDataConfig>().data.Values.FirstOrDefault(row => row.avilable != 0 && row.level > level);
        return next?.type switch
        {
            1 => Announce(LanguageDefine.preview_bo),
            2 => Announce(LanguageDefine.preview_sc),
            3 => Announce(LanguageDefine.preview_bg),
            _ => "",
        };

        string Announce(LanguageDefine news) => I18NMgr.GetCurStr(news) + next.level.ToString(CultureInfo.InvariantCulture);
    }
}
