namespace TableDataConfig;

public sealed record ExtraCardConfig_BClass(int id, int[] scores, int[] chance) : ExtraCardRow(id, scores, chance);

/// <summary>Another set of letter scores for the extra pile. Read by nothing.</summary>
public sealed class ExtraCardConfig_B() : ExtraCardTable<ExtraCardConfig_BClass>(levels: 300);
