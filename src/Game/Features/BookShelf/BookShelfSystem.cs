using TableDataConfig;

namespace MainGame;

/// <summary>The rules of the book shelf: which words count for the books, and what is still missing in them.</summary>
public sealed partial class BookShelfSystem : ISystem
{
    private static BookShelfData Shelf => SaveDataMgr.S.GetData<BookShelfData>();

    private BookShelfModel Model => this.GetModel<BookShelfModel>();

    /// <summary>Enters the words of a won level in every unlocked book that still misses them. They are paid in the book.</summary>
    public void SetWordList(IEnumerable<string> foundWords)
    {
        foreach (var word in foundWords)
        {
            foreach (var book in Model.GetBookIdsByWord(word))
            {
                if (!Shelf.GetBookData(book).unlock || !Shelf.SetFindWord(book, word)) continue;
                Shelf.SetFindNewWord(book, true);
                Shelf.AddFindNewWords(book, word);
            }
        }
    }

    /// <summary>Of the words that a play can stand for, the first one that a book still misses; the first one when none is.</summary>
    public string TryGetLostWord(IReadOnlyList<string> words, ICollection<string>? ignored = null) =>
        words.FirstOrDefault(word => ignored?.Contains(word) != true && Model.WordInBook(word)) ?? words[0];

    /// <summary>The word of which this one is an English form, else the word itself.</summary>
    public string TryGetFormat_ENWord(string word) =>
        TableMgr.S.tableCfg.GetDataConfig<Format_EN>().data.Values.FirstOrDefault(row => row.formats.Contains(word))?.word ?? word;

    /// <summary>The number of words that a book still misses. A word that the book lists twice counts once.</summary>
    public int GetBookLackLostWordCount(int bookId) => Model.GetConfig(bookId) is { } book
        ? book.words.Distinct().Except(Shelf.GetBookData(bookId).findWords).Count()
        : 0;

    public (int Unlocked, int Finished) GetUnlockAndFinishedBookCount()
    {
        var books = Shelf.GetAllBookData().Values;
        return (books.Count(book => book.unlock), books.Count(IsFinished));
    }

    /// <summary>The finished books and how far the unlocked ones are, for the player's profile.</summary>
    public (List<int> Finished, List<UserInfo.BookProgress> Progress) GetBookShelfData_UserInfo()
    {
        var books = Shelf.GetAllBookData().Values.ToList();
        return (
            books.FindAll(IsFinished).ConvertAll(book => book.id),
            books.FindAll(book => book.unlock).ConvertAll(
                book => new UserInfo.BookProgress($"Book{book.id}", (int)(Shelf.GetProgress(book.id) * 100), Shelf.GetWordsProgress(book.id))));
    }

    private bool IsFinished(BookData book) => Model.GetConfig(book.id) != null && GetBookLackLostWordCount(book.id) <= 0;
}
