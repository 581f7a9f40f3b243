/*
 * Finds a level's row in the table of the word language, where all but Spanish and Portuguese use
 * the English one, and turns it into a LevelConfig.
 */
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>What each level is, by the player's word language.</summary>
public sealed partial class LevelSystem : ISystem
{
    public LevelConfig GetLevelConfig(int level)
    {
        var tables = TableMgr.S.tableCfg;
        LevelRow? row = WordHelper.GetConfigLanguage() switch
        {
            AllLanguage.Spanish => tables.GetDataConfig<Es_A>().Get(level),
            AllLanguage.Portuguese => tables.GetDataConfig<Pt_A>().Get(level),
            _ => tables.GetDataConfig<En_A>().Get(level),
        };
        // A level that the table lacks throws here, so callers get a config or an exception, not
        // null.
        return LevelConfig.From(row ?? throw new ArgumentOutOfRangeException(nameof(level), level, "There is no such level."));
    }
}
