using System.Diagnostics.CodeAnalysis;

namespace TableDataConfig;

/// <summary>
/// One config table: its rows in the order of its file, found by their key. A table is read whole when it is made,
/// so fetch it through <see cref="TableCfg.GetDataConfig{T}"/>, which keeps it. Every reader gets the same rows.
/// </summary>
public abstract class ConfigTable<TKey, TRow> where TKey : notnull where TRow : class
{
    private const int ChunkSize = 1000;

    private readonly Func<TRow, TKey> keyOf;
    private readonly OrderedDictionary<TKey, TRow> mdata = [];

    protected ConfigTable(Func<TRow, TKey> keyOf)
    {
        this.keyOf = keyOf;
        Init();
        InitCustomer();
    }

    /// <summary>All rows by key. Walking it, its keys or its values follows the order of the table.</summary>
    public IReadOnlyDictionary<TKey, TRow> data => mdata;

    public bool Check(TKey key) => mdata.ContainsKey(key);

    public bool CheckAndGet(TKey key, [MaybeNullWhen(false)] out TRow row) => mdata.TryGetValue(key, out row);

    /// <summary>The row with this key, or null.</summary>
    public TRow? Get(TKey key) => mdata.GetValueOrDefault(key);

    /// <summary>The table read afresh, a thousand rows a dictionary: new rows and new arrays at every call.</summary>
    public List<OrderedDictionary<TKey, TRow>> GetCheckList() =>
        [.. ReadRows().Chunk(ChunkSize).Select(rows => new OrderedDictionary<TKey, TRow>(rows.Select(WithKey)))];

    /// <summary>Reads the rows again. A key that stands twice is an error.</summary>
    public void Init()
    {
        mdata.Clear();
        foreach (var chunk in GetCheckList())
            foreach (var (key, row) in chunk)
                mdata.Add(key, row);
    }

    /// <summary>Builds what a table derives from its rows, right after they are read.</summary>
    public virtual void InitCustomer()
    {
    }

    /// <summary>Makes the rows, in table order. A table without a file of its own overrides it.</summary>
    protected virtual IEnumerable<TRow> ReadRows() => TableReader.Read<TRow>(GetType().Name);

    private KeyValuePair<TKey, TRow> WithKey(TRow row) => new(keyOf(row), row);
}
