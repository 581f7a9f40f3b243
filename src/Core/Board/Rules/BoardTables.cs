using TableDataConfig;

namespace MainGame;

/// <summary>The tables that the rules read, fetched at once so that boards can be played on any thread.</summary>
public sealed class BoardTables(TableCfg tables)
{
    private static readonly Lazy<BoardTables> Shared = new(() => new BoardTables(new TableCfg()));

    private readonly GlobalVarConfig numbers = tables.GetDataConfig<GlobalVarConfig>();

    public static BoardTables S => Shared.Value;

    internal WordLengthConfig WordLengths { get; } = tables.GetDataConfig<WordLengthConfig>();

    /// <summary>Letters that go together on a board.</summary>
    internal Rule3CreateConfig LetterPartners { get; } = tables.GetDataConfig<Rule3CreateConfig>();

    internal MagnetCardConfig MagnetLetters { get; } = tables.GetDataConfig<MagnetCardConfig>();

    internal ExtraCardConfig_A ExtraScores { get; } = tables.GetDataConfig<ExtraCardConfig_A>();

    internal Extra_LongWordConfig LongWords { get; } = tables.GetDataConfig<Extra_LongWordConfig>();

    internal Extra_LastWordConfig LastWords { get; } = tables.GetDataConfig<Extra_LastWordConfig>();

    internal Extra_WildConfig ExtraWilds { get; } = tables.GetDataConfig<Extra_WildConfig>();

    /// <summary>Above this level the extra pile helps to finish only when two plays are left, else when three are.</summary>
    internal int LastWordLevel => numbers.GetInt("ingame_finish_trigger");

    /// <summary>The level by whose rules the extra pile helps in a daily challenge.</summary>
    internal int DailyChallengeLevel => numbers.GetInt("dc_level_num");

    internal int RecallCost => numbers.GetInt("extraCard_CancelCost");

    internal int RecallCostStep => numbers.GetInt("extraCard_CancelAddCost");

    internal int MaxRecallCost => numbers.GetInt("extraCard_MaxCancelCost");

    /// <summary>The price of each purchase; the last one stands for all that follow.</summary>
    private List<int> PurchaseCosts => numbers.GetInts("extraCard_AddCost");

    /// <param name="before">Purchases before this one.</param>
    internal int GetPurchaseCost(int before) => PurchaseCosts[Math.Min(before, PurchaseCosts.Count - 1)];
}
