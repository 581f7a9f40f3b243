namespace TableDataConfig;

public sealed record ExtraCardConfig_AClass(int id, int[] scores, int[] chance) : ExtraCardRow(id, scores, chance);

/// <summary>The letter scores that the extra pile deals, by level.</summary>
public sealed class ExtraCardConfig_A() : ExtraCardTable<ExtraCardConfig_AClass>(levels: 1000);
