/*
 * Serves levels up to 7000: past the end of its file, which En_B reads too, levels 321 to 660
 * repeat, so 1001 repeats 321.
 */
namespace TableDataConfig;

public sealed record En_AClass(
    int id, string levelConfigName, int autoCreate, string[] words, int wordScoreValue, int bonusType, string bonusNum,
    int orangeAmount)
    : LevelRow(id, levelConfigName, autoCreate, words, wordScoreValue, bonusType, bonusNum, orangeAmount);

/// <summary>English levels, test group A.</summary>
public sealed class En_A() : LevelTable<En_AClass>(new LevelCycle(nameof(En_A), 7000, 321, 340));
