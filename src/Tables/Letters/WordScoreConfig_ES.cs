namespace TableDataConfig;

public sealed record WordScoreConfig_ESClass(string id, int score, int diff) : WordScoreRow(id, score, diff);

/// <summary>The letters of Spanish. Draws walk them in table order.</summary>
public sealed class WordScoreConfig_ES : ConfigTable<string, WordScoreConfig_ESClass>;
