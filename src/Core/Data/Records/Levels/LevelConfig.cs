using TableDataConfig;

namespace MainGame;

/// <summary>What a level is before it is dealt. The names are those of saved levels.</summary>
public sealed class LevelConfig
{
    private const int UsualExtraPile = 5;

    /// <summary>What analytics call the level; null for levels of the tables.</summary>
    public string? label { get; set; }

    public int id { get; set; }

    /// <summary>The name of the board.</summary>
    public string levelConfigName { get; set; } = "";

    /// <summary>How often the level was won before. The last one, which comes again for ever, has another deal each time.</summary>
    public int wins { get; set; }

    public string[] words { get; set; } = [];

    /// <summary>The score that earns all stars.</summary>
    public int wordScoreValue { get; set; }

    /// <summary>The kind of the bonus goal; 0 for none.</summary>
    public int bonusType { get; set; }

    public string bonusNum { get; set; } = "";

    /// <summary>The number of cards in the extra pile.</summary>
    public int extraNum { get; set; } = UsualExtraPile;

    /// <inheritdoc cref="GameHelper.GetLevelDiff"/>
    public int diff => GameHelper.GetLevelDiff(id);

    /// <summary>Takes over what a row of a level table says.</summary>
    public LevelConfig Init(LevelRow row)
    {
        id = row.id;
        levelConfigName = row.levelConfigName;
        words = row.words;
        wordScoreValue = row.wordScoreValue;
        bonusType = row.bonusType;
        bonusNum = row.bonusNum;
        extraNum = row.orangeAmount;
        return this;
    }
}
