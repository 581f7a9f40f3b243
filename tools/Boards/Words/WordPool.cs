using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>
/// The words that solutions are made of: well known and pleasant, those of the players' books first.
/// Every board draws from a share of them, so that neighbouring levels have no word in common.
/// </summary>
internal sealed class WordPool : Lexicon
{
    private const int Shares = 24;
    private const int SharesPerBoard = 4;

    /// <summary>Elsewhere the common words are mostly verb forms, and the books have words enough for the few boards.</summary>
    private const int EnglishRanks = 6000;
    private const int BookRanks = 12000;
    private const int EasyRanks = 2000;
    private const int RanksOfLevel = 50;

    /// <summary>Books whose words nobody wants to meet by surprise.</summary>
    private static readonly int[] GloomyBooks = [43, 54, 65, 83, 103, 110, 117];

    private readonly List<Word>[] shares = [.. Enumerable.Range(0, Shares).Select(_ => new List<Word>())];

    public WordPool(string language) : base(language)
    {
        var inBooks = BookWords(language);
        var common = Common.ToHashSet();
        var avoided = AvoidedWords(language);
        var plainRanks = language == "EN" ? EnglishRanks : 0;
        foreach (var (rank, text) in Common.Index().Take(BookRanks))
        {
            var isInBook = inBooks.Contains(text);
            var isGood = isInBook || (rank < plainRanks && !IsFormOfOther(text, common));
            var word = Make(text, rank) with { IsInBook = isInBook };
            var isAvoided = avoided.Contains(text) || IsFormOfOther(text, avoided);
            if (isGood && !isAvoided && word.Length is >= Course.MinCards and <= Course.MaxCards)
                All.Add(word);
        }

        AllByLength = All.ToLookup(word => word.Length);
        var dice = new Random(language.Length);
        All.ForEach(word => shares[dice.Next(Shares)].Add(word));
    }

    /// <summary>All words, the best known first.</summary>
    public List<Word> All { get; } = [];

    public ILookup<int, Word> AllByLength { get; }

    /// <summary>The words, by length, for the board at this place in the order of play: the first levels have the simplest ones.</summary>
    public ILookup<int, Word> ForBoard(int place, int level) =>
        Enumerable.Range(place * SharesPerBoard, SharesPerBoard).SelectMany(i => shares[i % Shares])
            .Where(w => w.Rank < EasyRanks + RanksOfLevel * level).ToLookup(w => w.Length);

    private static HashSet<string> BookWords(string language)
    {
        var books = WordLanguage.All.Single(l => l.Prefix == language).GetBooks(new TableCfg());
        return [.. books.Where(b => !GloomyBooks.Contains(b.id)).SelectMany(b => b.words).Select(Alphabet.WithoutAccents)];
    }

    /// <summary>Elsewhere all words come from the books, and the gloomy ones are left out as a whole.</summary>
    private static HashSet<string> AvoidedWords(string language)
    {
        if (language != "EN")
            return [];
        var path = Path.Combine(AppContext.BaseDirectory, "Words", "avoid_EN.txt");
        return [.. File.ReadAllText(path).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)];
    }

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
