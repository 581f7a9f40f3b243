using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The books of the shelf in the present word language.</summary>
public sealed class BookShelfModel : IModel
{
    private const int FirstBook = 1;

    private BookShelfData shelf = null!;

    /// <summary>The book that the last passed level unlocked; 0 for none.</summary>
    public int unlockBookId { get; set; }

    public void OnInit() => shelf = SaveDataMgr.S.GetData<BookShelfData>();

    /// <summary>Some book is unlocked.</summary>
    public bool IsUnlock() => shelf.GetAllBookData().Values.Any(book => book.unlock);

    /// <summary>The first book is unlocked, so there is something to explain.</summary>
    public bool CanGuide() => shelf.GetBookData(FirstBook).unlock;

    /// <summary>The word is still missing in an unlocked book.</summary>
    public bool WordInBook(string word) => shelf.GetAllBookData().Values.Any(book =>
        book.unlock && !book.findWords.Contains(word) && GetConfig(book.id)?.words.Contains(word) == true);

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
