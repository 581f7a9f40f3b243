namespace TableDataConfig;

/// <param name="levels">The first and the last level.</param>
/// <param name="possibility">The chance in percent.</param>
/// <param name="trigger_limit">How many such wild cards one level may get.</param>
public sealed record Extra_WildConfigClass(int[] levels, int possibility, int trigger_limit);

/// <summary>How often the extra pile deals a wild card, by level.</summary>
public sealed class Extra_WildConfig : ConfigTable<int[], Extra_WildConfigClass>
{
    /// <summary>
    /// The row for a level, or null. Rows cannot be found by key here: the key is an array, which equals nothing but itself.
    /// </summary>
    public Extra_WildConfigClass? GetWildConfig(int level)
    {
        foreach (var row in Rows)
            if (row.levels[0] <= level && level <= row.levels[1]) return row;
        return null;
    }
}
