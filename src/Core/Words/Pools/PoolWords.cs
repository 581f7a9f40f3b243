using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Chooses the words of the pools, in plain letters and in the language that is played.</summary>
internal sealed class PoolWords(AllLanguage language, AccentVariants variants, TableCfg tables, Func<string, string> readText)
{
    /// <summary>The words of these books, and the other forms of those still to be found, which bring the player near them.</summary>
    public IEnumerable<string> OfBooks(IEnumerable<BookData> books)
    {
        var forms = language == AllLanguage.English ? tables.GetDataConfig<Format_EN>() : null;
        return
            from book in books
            from word in GetBook(book.id)?.words ?? []
            from form in (forms == null || book.findWords.Contains(word) ? [] : forms.GetWords(word)).Append(word)
            select variants.ResetWord(form);
    }

    public IEnumerable<string> Common() => language switch
    {
        AllLanguage.Spanish => WordListReader.ReadAll(readText("ES_common")),
        AllLanguage.Portuguese => WordListReader.ReadAll(readText("PT_common")),
        _ => tables.GetDataConfig<Extra_CommonWordsConfig>().data.Values.Select(row => row.word).Where(word => word.Length > 0),
    };

    private BookShelfConfig? GetBook(int id) => language switch
    {
        AllLanguage.Spanish => tables.GetDataConfig<BookShelfConfig_ES>().Get(id),
        AllLanguage.Portuguese => tables.GetDataConfig<BookShelfConfig_PT>().Get(id),
        _ => tables.GetDataConfig<BookShelfConfig_EN>().Get(id),
    };
}
