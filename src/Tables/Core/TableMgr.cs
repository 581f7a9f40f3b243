using ZendaFramework;

namespace TableDataConfig;

/// <summary>The way to every config table: <c>TableMgr.S.tableCfg.GetDataConfig&lt;ItemConfig&gt;()</c>.</summary>
public sealed class TableMgr : TSingleton<TableMgr>
{
    public TableCfg tableCfg { get; set; } = new();

    /// <summary>Forgets every table read so far.</summary>
    public void Init() => tableCfg = new TableCfg();
}
