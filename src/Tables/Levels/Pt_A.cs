/*
 * Fills the levels after its file up to 1000 from rows 101 to 300: level 950 repeats 101 + 849 %
 * 200 = 150.
 */
namespace TableDataConfig;

public sealed record Pt_AClass(
    int id, string levelConfigName, int autoCreate, string[] words, int wordScoreValue, int bonusType, string bonusNum,
    int orangeAmount)
    : LevelRow(id, levelConfigName, autoCreate, words, wordScoreValue, bonusType, bonusNum, orangeAmount);

/// <summary>Portuguese levels.</summary>
public sealed class Pt_A() : LevelTable<Pt_AClass>(new LevelCycle(nameof(Pt_A), 1000, 101, 200));
