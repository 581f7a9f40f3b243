using TableDataConfig;

namespace WordLists;

/// <summary>The words that the config tables name. The player is asked for them, so the dictionaries must hold them.</summary>
internal static class TableWords
{
    private static readonly TableCfg Tables = TableMgr.S.tableCfg;

    public static IEnumerable<string> English() =>
    [
        .. Tables.GetDataConfig<BookShelfConfig_EN>().data.Values.SelectMany(book => book.words),
        .. Tables.GetDataConfig<Format_EN>().data.Values.SelectMany(row => row.formats.Prepend(row.word)),
        .. Tables.GetDataConfig<ENWordGroup>().data.Values.SelectMany(row => row.deform.Prepend(row.words)),
        .. Tables.GetDataConfig<ENWordGroupMore>().data.Values.SelectMany(row => row.words),
        .. Tables.GetDataConfig<Extra_CommonWordsConfig>().data.Values.Select(row => row.word),
    ];

    /// <summary>The words of the books in a shelf's own language, as they are spelled there.</summary>
    public static IEnumerable<string> ShelfOf<TTable, TRow>() where TTable : ConfigTable<int, TRow>, new() where TRow : BookShelfConfig =>
        Tables.GetDataConfig<TTable>().data.Values.Where(book => book.id < BookShelfConfig.FirstEnglish).SelectMany(book => book.words);
}
