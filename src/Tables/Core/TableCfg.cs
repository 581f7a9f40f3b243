namespace TableDataConfig;

/// <summary>The tables read so far, one instance a table. For the main thread only.</summary>
public sealed class TableCfg
{
    private readonly Dictionary<Type, object> dataConfigs = [];

    /// <summary>
    /// The table of this type, read on its first fetch. With <paramref name="isSave"/> false a table that is not held yet
    /// is read for this caller alone.
    /// </summary>
    public T GetDataConfig<T>(bool isSave = true) where T : class, new()
    {
        if (dataConfigs.TryGetValue(typeof(T), out var held)) return (T)held;
        var table = new T();
        if (isSave) dataConfigs.Add(typeof(T), table);
        return table;
    }

    public void RemoveDataConfig<T>() => dataConfigs.Remove(typeof(T));
}
