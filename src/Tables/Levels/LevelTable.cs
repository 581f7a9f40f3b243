namespace TableDataConfig;

/// <summary>
/// A level table whose file ends long before its last level: from there on the levels of its last stretch come round
/// again and again, with an extra pile that still shrinks by level.
/// </summary>
public abstract class LevelTable<TRow>(LevelCycle cycle) : ConfigTable<int, TRow>, ILevelTable where TRow : LevelRow
{
    public int Count => data.Count;

    public LevelRow? Find(int level) => Get(level);

    protected override IEnumerable<KeyValuePair<int, TRow>> ReadRows()
    {
        var written = new List<TRow>();
        foreach (var entry in TableReader.Read<int, TRow>(cycle.File))
        {
            written.Add(entry.Value);
            yield return entry;
        }
        for (var level = written.Count + 1; level <= cycle.Levels; level++)
            yield return new(level, Repeat(written[cycle.SourceOf(level) - 1], level));
    }

    private static TRow Repeat(LevelRow row, int level) =>
        (TRow)(row with { id = level, words = [.. row.words], orangeAmount = ExtraPileOf(level) });

    private static int ExtraPileOf(int level) => level switch
    {
        <= 60 => 10,
        <= 100 => 9,
        <= 300 => 8,
        <= 500 => 7,
        <= 1000 => 6,
        _ => 5,
    };
}
