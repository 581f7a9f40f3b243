namespace TableDataConfig;

public sealed record WordScoreConfig_PTClass(string id, int score, int diff) : WordScoreRow(id, score, diff);

/// <summary>The letters of Portuguese. Draws walk them in table order.</summary>
public sealed class WordScoreConfig_PT : ConfigTable<string, WordScoreConfig_PTClass>;
