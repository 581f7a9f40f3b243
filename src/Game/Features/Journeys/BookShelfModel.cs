using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The books of the shelf in the present word language.</summary>
public sealed class BookShelfModel : IModel
{
    /// <summary>A book, or null when the language has none with that id.</summary>
    public BookShelfRow? GetConfig(int bookId)
    {
        var tables = TableMgr.S.tableCfg;
        return WordHelper.GetConfigLanguage() switch
        {
            AllLanguage.Spanish => tables.GetDataConfig<BookShelfConfig_ES>().Get(bookId),
            AllLanguage.Portuguese => tables.GetDataConfig<BookShelfConfig_PT>().Get(bookId),
            _ => tables.GetDataConfig<BookShelfConfig_EN>().Get(bookId),
        };
    }
}
