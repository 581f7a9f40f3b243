/*
 * Gives the English shelf a row type of its own, so its table is a distinct type, while shared
 * code can read a row as BookShelfConfig.
 */
namespace TableDataConfig;

public sealed record BookShelfConfig_ENClass(
    int id, int orderValue, int unlockLevel, string name, string name_show, string icon, string icon1, string lockIcon,
    int sort, string[] words, int[] reward, int word_reward)
    : BookShelfConfig(id, orderValue, unlockLevel, name, name_show, icon, icon1, lockIcon, sort, words, reward, word_reward);

/// <summary>The books of the English shelf.</summary>
public sealed class BookShelfConfig_EN : ConfigTable<int, BookShelfConfig_ENClass>;
