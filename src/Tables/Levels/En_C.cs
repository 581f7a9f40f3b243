/*
 * Serves levels up to 6000 from a file that En_D reads too; past its end levels 321 to 620 repeat,
 * so 921 repeats 321.
 */
namespace TableDataConfig;

public sealed record En_CClass(
    int id, string levelConfigName, int autoCreate, string[] words, int wordScoreValue, int bonusType, string bonusNum,
    int orangeAmount)
    : LevelRow(id, levelConfigName, autoCreate, words, wordScoreValue, bonusType, bonusNum, orangeAmount);

/// <summary>English levels, test group C.</summary>
public sealed class En_C() : LevelTable<En_CClass>(new LevelCycle(nameof(En_C), 6000, 321, 300));
