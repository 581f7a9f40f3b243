using System.Globalization;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The books of the shelf in the present word language, and how they unlock.</summary>
public sealed class BookShelfModel : IModel
{
    private const int FirstBook = 1;
    private const int LastLevelWithoutShelf = 6;
    private const int ToyBook = 14;
    private const int UsualWordReward = 10;

    private readonly Dictionary<int, BookShelfConfig> bookShelfMap = [];
    private readonly Dictionary<string, List<int>> wordMap = new(StringComparer.Ordinal);
    private readonly EventRegister events = new(EnumEventSystem.S);
    private BookShelfData shelf = null!;

    /// <summary>The book that the last passed level unlocked, until the player has seen it; 0 for none.</summary>
    public int unlockBookId { get; set; }

    public void OnInit()
    {
        shelf = SaveDataMgr.S.GetData<BookShelfData>();
        InitBookShelf();
        events.Register<LevelPass>(OnLevelPass);
        events.Register(EventID.ChangeConfigLanguage, OnChangeConfigLanguage);
        TryCompleteBookShelf();
        CountReplacedWords();
    }

    public void OnDeinit() => events.UnRegisterAll();

    /// <summary>All books in the order of the shelf.</summary>
    public IReadOnlyCollection<BookShelfConfig> GetConfigs() => bookShelfMap.Values;

    /// <summary>A book, or null when the language has none with that id.</summary>
    public BookShelfConfig? GetConfig(int bookId) => bookShelfMap.GetValueOrDefault(bookId);

    /// <summary>The books that hold the word, locked ones too.</summary>
    public IReadOnlyList<int> GetBookIdsByWord(string word) => wordMap.GetValueOrDefault(word, []);

    /// <summary>The word is still missing in an unlocked book.</summary>
    public bool WordInBook(string word) => GetBookIdsByWord(word).Any(id => shelf.GetBookData(id) is { unlock: true } book && !book.findWords.Contains(word));

    /// <summary>Some book is unlocked.</summary>
    public bool IsUnlock() => shelf.GetAllBookData().Values.Any(book => book.unlock);

    /// <summary>The player has come far enough for the shelf, whether or not it holds a book yet.</summary>
    public bool IsEnabled() => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() > LastLevelWithoutShelf;

    /// <summary>The first book is unlocked, so there is something to explain.</summary>
    public bool CanGuide() => shelf.GetBookData(FirstBook).unlock;

    /// <summary>Announces the level that unlocks the next book; empty when no more comes.</summary>
    public string GetNextUnlockBookLevel()
    {
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        return bookShelfMap.Values.FirstOrDefault(book => book.unlockLevel >= levels.GetCurLevel()) is { } next && levels.HasLevel(next.unlockLevel)
            ? I18NMgr.GetCurStr(LanguageDefine.preview_1) + next.unlockLevel.ToString(CultureInfo.InvariantCulture)
            : "";
    }

    /// <summary>The coins for each word that is found for the book.</summary>
    public int GetWordCoinNum(int bookId) => GetConfig(bookId)?.word_reward ?? 0;

    /// <summary>For developers.</summary>
    public void UnlockAllBook() => Unlock(int.MaxValue);

    /// <summary>Reads the books of the present word language.</summary>
    public void InitBookShelf()
    {
        bookShelfMap.Clear();
        wordMap.Clear();
        foreach (var row in ReadTable())
        {
            bookShelfMap.Add(row.id, row);
            foreach (var word in row.words)
            {
                if (!wordMap.TryGetValue(word, out var books)) wordMap[word] = books = [];
                books.Add(row.id);
            }
        }
    }

    private static IEnumerable<BookShelfConfig> ReadTable()
    {
        var language = WordLanguage.Of(WordHelper.GetConfigLanguage());
        var books = language.GetBooks(TableMgr.S.tableCfg);
        return language == WordLanguage.English ? books.Select(Sort) : books.Select(WithUsualReward);

        static BookShelfConfig WithUsualReward(BookShelfConfig row) => row with { word_reward = UsualWordReward };

        static BookShelfConfig Sort(BookShelfConfig row) =>
            row.sort == 0 ? row with { words = [.. row.words.Order(StringComparer.Ordinal)] } : row;
    }

    /// <summary>Catches up with the levels that were passed before this start.</summary>
    private void TryCompleteBookShelf()
    {
        Unlock(SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() - 1);
        RepairToyBook();
    }

    /// <summary>Unlocks the books that passing a level gives; the last one, or 0 when there was none.</summary>
    private int Unlock(int passedLevel)
    {
        var last = 0;
        foreach (var book in bookShelfMap.Values)
        {
            if (book.unlockLevel > passedLevel || shelf.GetBookData(book.id).unlock) continue;
            shelf.SetUnlock(book.id, true);
            last = book.id;
        }
        return last;
    }

    private void OnLevelPass(LevelPass pass)
    {
        if (Unlock(pass.Level) is > 0 and var book) unlockBookId = book;
    }

    private void OnChangeConfigLanguage(int key, object?[] param)
    {
        InitBookShelf();
        CountReplacedWords();
    }

    /// <summary>A word that was found counts for the one that has taken its place in the book since.</summary>
    private void CountReplacedWords()
    {
        foreach (var row in TableMgr.S.tableCfg.GetDataConfig<ReplacedBookWords>().data.Values)
            foreach (var word in row.newWords)
                foreach (var book in GetBookIdsByWord(word))
                    if (!bookShelfMap[book].words.Contains(row.word) && shelf.GetBookData(book).findWords.Contains(row.word)) shelf.SetFindWord(book, word);
    }

    /// <summary>The book once asked for the plural; who found that keeps the word.</summary>
    private void RepairToyBook()
    {
        if (shelf.GetBookData(ToyBook) is not { unlock: true } book || !book.findWords.Contains("DARTS")) return;
        if (shelf.SetFindWord(ToyBook, "DART")) EventReportMgr.S.ReportEvent("Add_Word_Dart", EventPlatform.Firebase, single: false);
    }
}
