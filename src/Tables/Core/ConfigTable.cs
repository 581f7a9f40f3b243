using System.Diagnostics.CodeAnalysis;

namespace TableDataConfig;

/// <summary>
/// One config table: its rows in the order of its file, found by the value of their first column. A table is read whole
/// when it is made, so fetch it through <see cref="TableCfg.GetDataConfig{T}"/>, which keeps it. All readers share its rows.
/// </summary>
public abstract class ConfigTable<TKey, TRow> where TKey : notnull where TRow : class
{
    private const int ChunkSize = 1000;

    // Nothing is ever taken out of it, so it keeps the order in which the rows came.
    private readonly Dictionary<TKey, TRow> mdata = [];

    protected ConfigTable()
    {
        Init();
        InitCustomer();
    }

    /// <summary>All rows by key. Walking it, its keys or its values follows the order of the table.</summary>
    public IReadOnlyDictionary<TKey, TRow> data => mdata;

    /// <summary>The rows in table order, for tables that look through them without making garbage.</summary>
    protected Dictionary<TKey, TRow>.ValueCollection Rows => mdata.Values;

    public bool Check(TKey key) => mdata.ContainsKey(key);

    public bool CheckAndGet(TKey key, [MaybeNullWhen(false)] out TRow row) => mdata.TryGetValue(key, out row);

    /// <summary>The row with this key, or null.</summary>
    public TRow? Get(TKey key) => mdata.GetValueOrDefault(key);

    /// <summary>The table read afresh, a thousand rows a dictionary: new rows and new arrays at every call.</summary>
    public List<Dictionary<TKey, TRow>> GetCheckList() =>
        [.. ReadRows().Chunk(ChunkSize).Select(rows => new Dictionary<TKey, TRow>(rows))];

    /// <summary>One of those dictionaries, counted from 0.</summary>
    public Dictionary<TKey, TRow> GetData(int chunk) => new(ReadRows().Skip(chunk * ChunkSize).Take(ChunkSize));

    /// <summary>Reads the rows again. A key that stands twice is an error.</summary>
    public void Init()
    {
        mdata.Clear();
        foreach (var (key, row) in ReadRows())
            if (!mdata.TryAdd(key, row)) throw new InvalidDataException($"{GetType().Name}: the key {key} stands twice");
    }

    /// <summary>Builds what a table derives from its rows, right after they are read.</summary>
    public virtual void InitCustomer()
    {
    }

    /// <summary>Makes the rows with their keys, in table order.</summary>
    protected virtual IEnumerable<KeyValuePair<TKey, TRow>> ReadRows() => TableReader.Read<TKey, TRow>(GetType().Name);
}
