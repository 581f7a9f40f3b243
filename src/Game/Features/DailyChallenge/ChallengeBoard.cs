using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The board of a day. It comes from a server, which may be newer than the game.</summary>
public static class ChallengeBoard
{
    /// <summary>The kinds of card that this version can play in a daily challenge: all that have a rule.</summary>
    public static IReadOnlySet<CardType> DCCardType { get; } = Enum.GetValues<CardType>().Where(kind => kind < CardType.Inflation).ToHashSet();

    /// <summary>Null when the text is no board.</summary>
    public static GridData? Read(DailyChallengeServerConfig day) =>
        JsonHelper.ToObject<GridData>(day.gridDataJson) is { data.Count: > 0 } deal && deal.data.TrueForAll(card => card != null) ? deal : null;

    /// <summary>This version knows all of its cards and quests.</summary>
    public static bool CanPlay(DailyChallengeServerConfig day)
    {
        var quests = TableMgr.S.tableCfg.GetDataConfig<DailyChallengeQuestConfig>();
        return Read(day) is { } deal && deal.data.TrueForAll(card => DCCardType.Contains(card.cardType))
            && day.task.Concat(day.taskCycle).All(id => quests.Get(id) != null);
    }

    /// <summary>What the play screen takes for its level: no stars, no goal, an extra pile of its own size.</summary>
    public static LevelConfig CreateLevelConfig() => new()
    {
        id = 35, levelConfigName = "dcdemo", wordScoreValue = 9999,
        extraNum = TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt("dc_initial_orange"),
    };
}
