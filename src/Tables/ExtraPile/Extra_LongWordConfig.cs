namespace TableDataConfig;

/// <param name="levels">The first and the last level.</param>
/// <param name="letters">How many cards the tray must hold at least.</param>
/// <param name="possibility">The chance in percent of the first attempt, the second and so on.</param>
public sealed record Extra_LongWordConfigClass(int id, int[] levels, int letters, int[] possibility);

/// <summary>How often the extra pile deals a letter that makes the word in the tray a long one, by level and tray.</summary>
public sealed class Extra_LongWordConfig : ConfigTable<int, Extra_LongWordConfigClass>
{
    /// <summary>The row of the level that asks for the most cards the tray has, or null.</summary>
    public Extra_LongWordConfigClass? GetLongWordRule(int level, int cardCount)
    {
        Extra_LongWordConfigClass? best = null;
        foreach (var row in Rows)
        {
            if (row.levels[0] > level || level > row.levels[1] || row.letters > cardCount) continue;
            if (best == null || row.letters > best.letters) best = row;
        }
        return best;
    }
}
