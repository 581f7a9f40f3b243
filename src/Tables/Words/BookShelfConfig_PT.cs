/*
 * Gives the Portuguese shelf a row type of its own over the shared BookShelfConfig; from id 53 on
 * its rows are English books.
 */
namespace TableDataConfig;

public sealed record BookShelfConfig_PTClass(
    int id, int orderValue, int unlockLevel, string name, string name_show, string icon, string icon1, string lockIcon,
    int sort, string[] words, int[] reward, int word_reward)
    : BookShelfConfig(id, orderValue, unlockLevel, name, name_show, icon, icon1, lockIcon, sort, words, reward, word_reward);

/// <summary>The books of the Portuguese shelf.</summary>
public sealed class BookShelfConfig_PT : ConfigTable<int, BookShelfConfig_PTClass>;
