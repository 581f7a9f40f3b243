namespace TableDataConfig;

/// <summary>One level, as all level tables hold it.</summary>
/// <param name="id">The level's number, from 1.</param>
/// <param name="levelConfigName">The name of the level's board layout.</param>
/// <param name="autoCreate">Read by nothing: whether a board's letters are made up follows from the board.</param>
/// <param name="words">The words that the lessons of the first levels point at; the one element "NONE" for no list.</param>
/// <param name="wordScoreValue">The level's target: this score earns all three stars.</param>
/// <param name="bonusType">The kind of the bonus goal, 0 for none.</param>
/// <param name="bonusNum">
/// The number that the bonus goal asks for; goals about words of a length hold length and count, as in "5_1".
/// </param>
/// <param name="orangeAmount">The number of cards in the extra pile.</param>
public abstract record LevelRow(
    int id, string levelConfigName, int autoCreate, string[] words, int wordScoreValue, int bonusType, string bonusNum,
    int orangeAmount);
