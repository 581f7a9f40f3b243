namespace TableDataConfig;

/// <summary>One book of a shelf: words to collect in play.</summary>
/// <param name="orderValue">Read by nothing.</param>
/// <param name="unlockLevel">The book opens when this level is passed.</param>
/// <param name="name">The title on the cover.</param>
/// <param name="name_show">The title of the English book with this id, in every language's table; so no screen shows it.</param>
/// <param name="icon">The end of the cover's picture name.</param>
/// <param name="icon1">The end of the picture name of the figure on the cover.</param>
/// <param name="lockIcon">The end of the locked cover's picture name.</param>
/// <param name="sort">0 for an English book that lists its words alphabetically.</param>
/// <param name="reward">Item id and count for the complete book.</param>
/// <param name="word_reward">Coins for each word found. Read for English books only.</param>
public abstract record BookShelfConfig(
    int id, int orderValue, int unlockLevel, string name, string name_show, string icon, string icon1, string lockIcon,
    int sort, string[] words, int[] reward, int word_reward);
