/*
 * Carries one downloaded level row, which HotFixData keeps by table and level and turns into a
 * LevelConfig when asked.
 */
namespace MainGame;

/// <summary>A level's row that was downloaded to replace that of the table.</summary>
public sealed class LevelConfig_HotFix
{
    public int id { get; set; }

    public string levelConfigName { get; set; } = "";

    public int autoCreate { get; set; }

    public string[] words { get; set; } = [];

    public int wordScoreValue { get; set; }

    public int bonusType { get; set; }

    public string bonusNum { get; set; } = "";

    public int orangeAmount { get; set; }

    /// <summary>
    /// Each call makes a new LevelConfig that shares the words array with this row. orangeAmount
    /// replaces the usual 5 of extraNum even when it is 0; autoCreate is not passed on.
    /// </summary>
    public LevelConfig ToLevelConfig() => new()
    {
        id = id,
        levelConfigName = levelConfigName,
        words = words,
        wordScoreValue = wordScoreValue,
        bonusType = bonusType,
        bonusNum = bonusNum,
        extraNum = orangeAmount,
    };
}
