using ZendaFramework;

namespace MainGame;

/// <summary>The books of the shelf, for each word language. Everything here is about the present one.</summary>
public sealed partial class BookShelfData : IDataClass
{
    public Dictionary<AllLanguage, Dictionary<int, BookData>> bookShelfData { get; set; } = [];

    /// <summary>No book has ever been unlocked.</summary>
    public bool isFristUnlockBook { get; set; } = true;

    /// <summary>The books of a language that the player has met; an empty map joins the record when there is none.</summary>
    public Dictionary<int, BookData> GetDatas(AllLanguage language)
    {
        if (bookShelfData.TryGetValue(language, out var books)) return books;
        return bookShelfData[language] = Changed(new Dictionary<int, BookData>());
    }

    /// <summary>A book; a locked one joins the record when there is none.</summary>
    public BookData GetData(AllLanguage language, int bookId)
    {
        var books = GetDatas(language);
        if (books.TryGetValue(bookId, out var book)) return book;
        return books[bookId] = Changed(new BookData { id = bookId });
    }

    public BookData GetBookData(int bookId) => GetData(WordHelper.GetConfigLanguage(), bookId);

    public Dictionary<int, BookData> GetAllBookData() => GetDatas(WordHelper.GetConfigLanguage());

    public void SetFristUnlockBook(bool isFirst) => isFristUnlockBook = Changed(isFirst);

    public void SetUnlock(int bookId, bool isUnlocked)
    {
        var book = GetBookData(bookId);
        if (isUnlocked)
        {
            new BookUnlock(bookId).Send();
            if (isFristUnlockBook && GetAllBookData().Values.All(other => !other.unlock))
            {
                EventReportMgr.S.ReportEventByConfig(GameReportEvents.Bookshelf_Unlock);
                SetFristUnlockBook(false);
            }
        }
        book.unlock = Changed(isUnlocked);
    }

    public void SetOpened(int bookId, bool isOpened)
    {
        GetBookData(bookId).opened = Changed(isOpened);
        if (isOpened) new BookFirstOpen(bookId).Send();
    }

    /// <summary>Notes whether the reward for the whole book was taken.</summary>
    public void SetReceive(int bookId, bool isTaken)
    {
        GetBookData(bookId).receiveAllFind = Changed(isTaken);
        if (isTaken) new BookRewardReceive(bookId).Send();
    }

    /// <summary>Notes a found word; false when it was found before.</summary>
    public bool SetFindWord(int bookId, string word)
    {
        var found = GetBookData(bookId).findWords;
        if (found.Contains(word)) return false;
        found.Add(Changed(word));
        new BookFindWord(bookId, word).Send();
        return true;
    }

    public void SetFindNewWord(int bookId, bool hasNewWord) => GetBookData(bookId).findNewWord = Changed(hasNewWord);

    public void AddFindNewWords(int bookId, string word) => GetBookData(bookId).findNewWords.Add(Changed(word));

    public void ClearFindNewWords(int bookId)
    {
        GetBookData(bookId).findNewWords.Clear();
        SetDataDirty();
    }
}
