using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>The words that solutions are made of: well known and pleasant.</summary>
internal sealed class WordPool : Lexicon
{
    private const int EnglishRanks = 6000;
    private const int BookRanks = 12000;
    private const int EasyRanks = 2000;
    private const int RanksOfLevel = 50;
    private const int EverydayRanks = 1500;

    /// <summary>Books whose words nobody wants to meet by surprise.</summary>
    private static readonly int[] GloomyBooks = [43, 54, 65, 83, 103, 110, 117];

    private readonly ILookup<int, Word> allByLength;

    /// <param name="worn">Words that boards should not have.</param>
    public WordPool(string language, IReadOnlySet<string>? worn = null) : base(language)
    {
        // Elsewhere the common words are mostly verb forms, so somebody has chosen among them.
        var isEnglish = language == "EN";
        All = [.. (isEnglish ? PleasantEnglish() : Chosen(language)).Where(word => word.Length is >= Course.MinCards and <= Course.MaxCards)];
        var dice = new Random(language.Length);
        Shares = isEnglish ? WordShares.Large(All, dice) : WordShares.Small(All, dice);
        // Only now, so that all others have the same places.
        foreach (var words in Shares.All.Append(All))
            words.RemoveAll(word => worn?.Contains(word.Text) == true);
        allByLength = All.ToLookup(word => word.Length);
        FirstWords = [.. ReadList($"first_{language}").Select(text => Make(text))];
        EverydayWords = new Vocabulary(FirstWords.Select(word => word.Text).Concat(Common.Take(EverydayRanks)), Alphabet);
    }

    /// <summary>All words, the best known first.</summary>
    public List<Word> All { get; }

    public WordShares Shares { get; }

    /// <summary>Words that a child of ten finds.</summary>
    public List<Word> FirstWords { get; }

    /// <summary>Those, and the commonest ones: where none of them is left a beginner is lost.</summary>
    public Vocabulary EverydayWords { get; }

    /// <summary>
    /// The words, by length, for the board at this place in the order of play: the first levels have the simplest ones. Then larger
    /// choices, and in the end all words.
    /// </summary>
    public List<ILookup<int, Word>> ForBoard(int place, int level) =>
    [
        .. Shares.ForBoard(place).Select(words => words.Where(word => word.Rank < EasyRanks + RanksOfLevel * level).ToLookup(word => word.Length)),
        allByLength,
    ];

    /// <summary>The commonest words, and those of the players' books.</summary>
    private IEnumerable<Word> PleasantEnglish()
    {
        var inBooks = BookWords();
        var common = Common.ToHashSet();
        var avoided = ReadList("avoid_EN").ToHashSet();
        foreach (var (rank, text) in Common.Index().Take(BookRanks))
        {
            var isInBook = inBooks.Contains(text);
            var isGood = isInBook || (rank < EnglishRanks && !IsFormOfOther(text, common));
            if (isGood && !avoided.Contains(text) && !IsFormOfOther(text, avoided))
                yield return Make(text, rank) with { IsChosen = isInBook };
        }
    }

    /// <summary>Nouns, adjectives and infinitives that a native speaker is glad to find.</summary>
    private IEnumerable<Word> Chosen(string language)
    {
        var ranks = Common.Index().ToDictionary(word => word.Item, word => word.Index);
        return ReadList($"pleasant_{language}").Select(text => Make(text, ranks.GetValueOrDefault(text, Common.Length)) with { IsChosen = true }).OrderBy(word => word.Rank);
    }

    private static HashSet<string> BookWords() =>
        [.. WordLanguage.English.GetBooks(new TableCfg()).Where(b => !GloomyBooks.Contains(b.id)).SelectMany(b => b.words).Select(Alphabet.WithoutAccents)];

    private static string[] ReadList(string name) =>
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Words", $"{name}.txt")).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Whether the word only adds an ending to one in the set: such words make dull solutions.</summary>
    private static bool IsFormOfOther(string word, HashSet<string> stems)
    {
        foreach (var ending in (string[])["ING", "ED", "S", "ES", "LY", "ER", "ERS", "EST", "Y"])
        {
            if (!word.EndsWith(ending, StringComparison.Ordinal) || word.Length < ending.Length + 3)
                continue;
            var stem = word[..^ending.Length];
            if (stems.Contains(stem) || stems.Contains(stem + "E") || (stem[^1] == stem[^2] && stems.Contains(stem[..^1])))
                return true;
        }

        return false;
    }
}
