namespace MainGame;

/// <remarks>The missing words that a level offers as hints, a few at a time.</remarks>
public sealed partial class BookShelfSystem
{
    private const int WordsAtOnce = 10;

    private readonly List<string> sortWordList = [];
    private int curWordIndex;

    /// <summary>Gathers what is missing, the nearly finished books first, in each the short words first.</summary>
    public void InitSortWordList()
    {
        curWordIndex = 0;
        sortWordList.Clear();
        sortWordList.AddRange(Model.GetConfigs()
            .Where(book => Shelf.GetBookData(book.id).unlock)
            .OrderBy(book => GetBookLackLostWordCount(book.id))
            .SelectMany(book => SortBookShelfWord(book.id)).Distinct());
    }

    /// <summary>The next missing words; after the last one they come round again.</summary>
    public List<string> GetNextLostWord()
    {
        if (curWordIndex >= sortWordList.Count) curWordIndex = 0;
        var next = sortWordList.Skip(curWordIndex).Take(WordsAtOnce).ToList();
        curWordIndex += next.Count;
        return next;
    }

    /// <summary>The word was found in this level.</summary>
    public void RemoveFindWord(string word)
    {
        var position = sortWordList.IndexOf(word);
        if (position < 0) return;
        sortWordList.RemoveAt(position);
        if (position < curWordIndex) curWordIndex--;
    }

    /// <summary>Of some words the one for which the fewest letters are missing, the longer one where that is equal.</summary>
    public string GetNiceMatch(IReadOnlyList<string> letters, IReadOnlyList<string> words) =>
        words.OrderBy(word => word.Length - GetMatchCount(letters, this.GetModel<WordMapModel>().ResetWord(word))).ThenByDescending(word => word.Length).First();

    /// <summary>How many letters of a word, as it stands on cards, are there.</summary>
    public static int GetMatchCount(IReadOnlyList<string> letters, string word)
    {
        var left = letters.ToList();
        return word.Count(letter => left.Remove(letter.ToString()));
    }

    /// <summary>What a book misses, without the words that are found but not entered or paid yet; the short ones first.</summary>
    public IEnumerable<string> SortBookShelfWord(int bookId)
    {
        var book = Shelf.GetBookData(bookId);
        var foundNow = SaveDataMgr.S.GetData<LevelsData>().GetSaveData()?.findLostWords ?? [];
        return Model.GetConfig(bookId)!.words.Except([.. book.findWords, .. book.findNewWords, .. foundNow]).OrderBy(word => word.Length);
    }
}
