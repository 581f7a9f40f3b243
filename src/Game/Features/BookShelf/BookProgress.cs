namespace MainGame;

/// <summary>What the shelf shows of its books: the record's finds, held against the words of each book.</summary>
public static class BookProgress
{
    private const int NotFound = 1;
    private const int Found = 2;
    private const int FoundAndWaiting = 3;

    /// <summary>Words whose reward waits, over all books.</summary>
    public static int GetCanClaimWordCount(this BookShelfData shelf) => shelf.GetAllBookData().Values.Sum(book => book.findNewWords.Count);

    /// <summary>The first book with a waiting reward for a word, or -1.</summary>
    public static int TryGetFirstCanClaimBookId(this BookShelfData shelf) =>
        shelf.GetAllBookData().Values.FirstOrDefault(book => book.findNewWords.Count > 0)?.id ?? -1;

    /// <summary>The found part of a book's words, 0 to 1; 0 for a locked book.</summary>
    public static float GetProgress(this BookShelfData shelf, int bookId)
    {
        var book = shelf.GetBookData(bookId);
        var words = GetWords(bookId);
        return book.unlock && words.Length > 0 ? (float)words.Count(book.findWords.Contains) / words.Length : 0;
    }

    /// <summary>For each word of the book: 1 not found, 2 found, 3 found and its reward waits; all 0 for a locked book.</summary>
    public static List<int> GetWordsProgress(this BookShelfData shelf, int bookId)
    {
        var book = shelf.GetBookData(bookId);
        return [.. GetWords(bookId).Select(word => !book.unlock ? 0 : GetState(word))];

        int GetState(string word) =>
            !book.findWords.Contains(word) ? NotFound : book.findNewWords.Contains(word) ? FoundAndWaiting : Found;
    }

    /// <summary>Something on the shelf waits for the player.</summary>
    public static bool IsRedDot(this BookShelfData shelf) =>
        shelf.GetCanClaimWordCount() > 0 || shelf.GetAllBookData().Values.ToList().Exists(shelf.Waits);

    private static bool Waits(this BookShelfData shelf, BookData book) =>
        book is { unlock: true, opened: false } || book.findNewWord || (!book.receiveAllFind && shelf.GetProgress(book.id) >= 1);

    private static string[] GetWords(int bookId) =>
        PlayerArchitecture.S.GetModel<BookShelfModel>().GetConfig(bookId)?.words ?? [];
}
