/*
 * Extends the levels of its file to 1000 by cycling through 101 to 300, so the file must hold at
 * least 300 rows.
 */
namespace TableDataConfig;

public sealed record Es_AClass(
    int id, string levelConfigName, int autoCreate, string[] words, int wordScoreValue, int bonusType, string bonusNum,
    int orangeAmount)
    : LevelRow(id, levelConfigName, autoCreate, words, wordScoreValue, bonusType, bonusNum, orangeAmount);

/// <summary>Spanish levels.</summary>
public sealed class Es_A() : LevelTable<Es_AClass>(new LevelCycle(nameof(Es_A), 1000, 101, 200));
