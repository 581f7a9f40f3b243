namespace MainGame;

/// <summary>What reports about a book say of it.</summary>
internal static class BookReports
{
    public static Dictionary<string, object?> Of(int bookId) => new()
    {
        ["Book_Num"] = bookId,
        ["Book_Language"] = WordHelper.GetConfigLanguage().ToString(),
    };
}
