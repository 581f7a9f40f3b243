namespace MainGame;

/// <summary>What the shelf shows of its books.</summary>
public sealed partial class BookShelfData
{
    private const int NotFound = 1;
    private const int Found = 2;
    private const int FoundAndWaiting = 3;

    /// <summary>Words whose reward waits, over all books.</summary>
    public int GetCanClaimWordCount() => GetAllBookData().Values.Sum(book => book.findNewWords.Count);

    /// <summary>The first book with a waiting reward for a word, or -1.</summary>
    public int TryGetFirstCanClaimBookId() =>
        GetAllBookData().Values.FirstOrDefault(book => book.findNewWords.Count > 0)?.id ?? -1;

    /// <summary>The found part of a book's words, 0 to 1; 0 for a locked book.</summary>
    public float GetProgress(int bookId)
    {
        var book = GetBookData(bookId);
        var words = GetWords(bookId);
        return book.unlock && words.Length > 0 ? (float)words.Count(book.findWords.Contains) / words.Length : 0;
    }

    /// <summary>For each word of the book: 1 not found, 2 found, 3 found and its reward waits; all 0 for a locked book.</summary>
    public List<int> GetWordsProgress(int bookId)
    {
        var book = GetBookData(bookId);
        return [.. GetWords(bookId).Select(word => !book.unlock ? 0 : GetState(word))];

        int GetState(string word) =>
            !book.findWords.Contains(word) ? NotFound : book.findNewWords.Contains(word) ? FoundAndWaiting : Found;
    }

    /// <summary>Something on the shelf waits for the player.</summary>
    public bool IsRedDot() => GetCanClaimWordCount() > 0 || GetAllBookData().Values.ToList().Exists(Waits);

    private bool Waits(BookData book) =>
        book is { unlock: true, opened: false } || book.findNewWord || (!book.receiveAllFind && GetProgress(book.id) >= 1);

    private static string[] GetWords(int bookId) =>
        PlayerArchitecture.S.GetModel<BookShelfModel>().GetConfig(bookId)?.words ?? [];
}
