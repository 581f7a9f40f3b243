using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>
/// The words that solutions are made of: well known and pleasant. Every board draws from a share of them, so that neighbouring levels
/// have no word in common.
/// </summary>
internal sealed class WordPool : Lexicon
{
    private const int EnglishShares = 24;
    private const int EnglishSharesPerBoard = 4;

    /// <summary>Players need the same light words again and again, so the choice is small enough that every word has its turn.</summary>
    private const int SmallShares = 160;
    private static readonly int[] SmallSharesPerBoard = [1, 2, 3, 4, 6, 8, 12, 20, 40];

    /// <summary>So far from each other are the shares of one board, which therefore are not those of its neighbours.</summary>
    private const int Stride = 61;

    private const int EnglishRanks = 6000;
    private const int BookRanks = 12000;
    private const int EasyRanks = 2000;
    private const int RanksOfLevel = 50;

    /// <summary>Books whose words nobody wants to meet by surprise.</summary>
    private static readonly int[] GloomyBooks = [43, 54, 65, 83, 103, 110, 117];

    private readonly List<Word>[] shares;
    private readonly int[] sharesOfBoard;

    public WordPool(string language) : base(language)
    {
        // Elsewhere the common words are mostly verb forms, so somebody has chosen among them.
        var isEnglish = language == "EN";
        All = [.. (isEnglish ? PleasantEnglish() : Chosen(language)).Where(word => word.Length is >= Course.MinCards and <= Course.MaxCards)];
        AllByLength = All.ToLookup(word => word.Length);
        sharesOfBoard = isEnglish ? [EnglishSharesPerBoard] : SmallSharesPerBoard;
        shares = [.. Enumerable.Range(0, isEnglish ? EnglishShares : SmallShares).Select(_ => new List<Word>())];
        HasSmallShares = !isEnglish;
        var dice = new Random(language.Length);
        if (isEnglish)
        {
            All.ForEach(word => shares[dice.Next(shares.Length)].Add(word));
            return;
        }

        foreach (var (place, word) in All.OrderBy(word => word.Length).ThenBy(_ => dice.Next()).Index())
            shares[place % shares.Length].Add(word);
    }

    /// <summary>Whether a share may have fewer words of a length than a board has steps of it.</summary>
    public bool HasSmallShares { get; }

    /// <summary>All words, the best known first.</summary>
    public List<Word> All { get; }

    private ILookup<int, Word> AllByLength { get; }

    /// <summary>
    /// The words, by length, for the board at this place in the order of play: the first levels have the simplest ones. Where none of them
    /// fits there is a larger choice, and in the end all words.
    /// </summary>
    public List<ILookup<int, Word>> ForBoard(int place, int level) =>
    [
        .. sharesOfBoard.Select(count => Enumerable.Range(0, count).SelectMany(i => shares[(place * sharesOfBoard[0] + i * (HasSmallShares ? Stride : 1)) % shares.Length])
            .Where(w => w.Rank < EasyRanks + RanksOfLevel * level).ToLookup(w => w.Length)),
        AllByLength,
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
