namespace TableDataConfig;

/// <summary>A table by level whose file holds only the levels at which something changes.</summary>
public abstract class ExtraCardTable<TRow>(int levels) : ConfigTable<int, TRow> where TRow : ExtraCardRow
{
    protected override IEnumerable<KeyValuePair<int, TRow>> ReadRows()
    {
        var changes = base.ReadRows().ToArray();
        for (var level = 1; level <= levels; level++)
            yield return new(level, ForLevel(changes.Last(change => change.Key <= level).Value, level));
    }

    private static TRow ForLevel(ExtraCardRow row, int level) =>
        (TRow)(row with { id = level, scores = [.. row.scores], chance = [.. row.chance] });
}
