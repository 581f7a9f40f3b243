namespace TableDataConfig;

/// <summary>One book of a shelf: words to collect in play.</summary>
/// <param name="orderValue">Read by nothing.</param>
/// <param name="unlockLevel">The book opens when this level is passed.</param>
/// <param name="name">The title on the cover.</param>
/// <param name="name_show">The title of the English book with this id, in every language's table. It finds the emblem and is not shown.</param>
/// <param name="icon">A number, by which the cover gets its colour.</param>
/// <param name="icon1">Read by nothing, like lockIcon: a cover is its colour and its emblem.</param>
/// <param name="sort">0 for an English book that lists its words alphabetically.</param>
/// <param name="reward">Item id and count for the complete book.</param>
/// <param name="word_reward">Coins for each word found. Read for English books only.</param>
public abstract record BookShelfConfig(
    int id, int orderValue, int unlockLevel, string name, string name_show, string icon, string icon1, string lockIcon,
    int sort, string[] words, int[] reward, int word_reward)
{
    /// <summary>From this id on the Spanish and the Portuguese table have the English books. Their languages have no level that opens one.</summary>
    public const int FirstEnglish = 53;
}
