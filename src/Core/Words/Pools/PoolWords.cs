using TableDataConfig;

namespace MainGame;

/// <summary>Chooses the words of the pools, in plain letters and in the language that is played.</summary>
internal sealed class PoolWords(WordLanguage language, AccentVariants variants, TableCfg tables, Func<string, string> readText)
{
    /// <summary>The words of these books, and the other forms of those still to be found, which bring the player near them.</summary>
    public IEnumerable<string> OfBooks(IEnumerable<BookData> books)
    {
        var forms = language == WordLanguage.English ? tables.GetDataConfig<Format_EN>() : null;
        return
            from book in books
            join row in language.GetBooks(tables) on book.id equals row.id
            from word in row.words
            from form in (forms == null || book.findWords.Contains(word) ? [] : forms.GetWords(word)).Append(word)
            select variants.ResetWord(form);
    }

    public IEnumerable<string> Common() => language == WordLanguage.English
        ? tables.GetDataConfig<Extra_CommonWordsConfig>().data.Values.Select(row => row.word).Where(word => word.Length > 0)
        : WordListReader.ReadAll(readText($"{language.Prefix}_common"));
}
