namespace TableDataConfig;

public sealed record WordScoreConfig_ENClass(string id, int score, int diff) : WordScoreRow(id, score, diff);

/// <summary>The letters of English. Draws walk them in table order.</summary>
public sealed class WordScoreConfig_EN : ConfigTable<string, WordScoreConfig_ENClass>;
