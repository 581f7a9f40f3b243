namespace TableDataConfig;

public sealed record En_DClass(
    int id, string levelConfigName, int autoCreate, string[] words, int wordScoreValue, int bonusType, string bonusNum,
    int orangeAmount)
    : LevelRow(id, levelConfigName, autoCreate, words, wordScoreValue, bonusType, bonusNum, orangeAmount);

/// <summary>English levels, test group D: those of group C.</summary>
public sealed class En_D() : LevelTable<En_DClass>(new LevelCycle(nameof(En_C), 6000, 321, 300));
