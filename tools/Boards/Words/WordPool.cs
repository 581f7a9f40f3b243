using Cardwise.Host;
using Newtonsoft.Json;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>
/// The words that solutions are made of: well known and pleasant, those of the players' books first.
/// Every board draws from a share of them, so that neighbouring levels have no word in common.
/// </summary>
sealed class WordPool
{
    const int Groups = 24;
    const int GroupsPerBoard = 4;

    /// <summary>Elsewhere the common words are mostly verb forms, and the books have words enough for the few boards.</summary>
    const int EnglishPlainRanks = 6000;
    const int BookRanks = 12000;
    const int EasyRanks = 2000;
    const int RanksOfLevel = 50;
    const int KnownWords = 9000;

    /// <summary>Books whose words nobody wants to meet by surprise.</summary>
    static readonly int[] GloomyBooks = [43, 54, 65, 83, 103, 110, 117];

    readonly HashSet<string> known;
    readonly HashSet<string> dictionary;
    readonly ILookup<int, string> byLength;
    readonly List<Word>[] groups = [.. Enumerable.Range(0, Groups).Select(_ => new List<Word>())];

    public WordPool(string language)
    {
        Alphabet = new Alphabet(language);
        var common = ReadFile(PackageFolder.Combine($"words/{language}_common.json"));
        known = [.. common];
        dictionary = [.. Directory.GetFiles(PackageFolder.Combine("words"), language + "_dic_*.json").SelectMany(ReadFile)];
        byLength = common.ToLookup(w => w.Length);
        var avoided = AvoidedWords(language);
        var books = BookWords(language);
        All = [.. common.Index().Where(w => w.Index < (books.Contains(w.Item) ? BookRanks : language == "EN" ? EnglishPlainRanks : 0) && (books.Contains(w.Item) || !IsInflected(w.Item, known)))
            .Where(w => !avoided.Contains(w.Item) && !IsInflected(w.Item, avoided))
            .Select(w => Make(w.Item, w.Index) with { IsInBook = books.Contains(w.Item) }).Where(w => w.Length is >= 3 and <= 9)];
        Vocabulary = [.. common.Take(KnownWords).Index().Select(w => new KnownWord(Make(w.Item, w.Index)))
            .Where(w => w.Word.Length is >= 2 and <= 9)];
        var order = new Random(language.Length + 7);
        foreach (var word in All)
            groups[order.Next(Groups)].Add(word);
    }

    public Alphabet Alphabet { get; }
    public List<Word> All { get; }

    /// <summary>The words that a player may know, the commonest first.</summary>
    public List<KnownWord> Vocabulary { get; }

    /// <summary>The words for the board at this place in the order of play: the first levels have the simplest ones.</summary>
    public List<Word> ForBoard(int place, int level) =>
        [.. Enumerable.Range(0, GroupsPerBoard).SelectMany(i => groups[(Math.Abs(place) * GroupsPerBoard + i) % Groups])
            .Where(w => w.Rank < EasyRanks + RanksOfLevel * level)];

    /// <summary>Whether the game accepts the word.</summary>
    public bool IsWord(string text) => dictionary.Contains(text);

    public bool IsCommon(string text) => known.Contains(text);

    /// <summary>Common words that a pattern with "$" for any letter fits, the best known first.</summary>
    public List<string> Matching(string pattern) => !pattern.Contains('$')
        ? known.Contains(pattern) ? [pattern] : []
        : [.. byLength[pattern.Length].Where(w => !pattern.Where((c, i) => c != '$' && c != w[i]).Any()).Take(3)];

    public Word Make(string text, int rank = 0)
    {
        text = Alphabet.WithoutAccents(text);
        var cards = Alphabet.Split(text);
        return new Word(text, cards, cards.Sum(Alphabet.Points), rank);
    }

    static string[] ReadFile(string path) => JsonConvert.DeserializeObject<string[]>(File.ReadAllText(path))!;

    static HashSet<string> AvoidedWords(string language)
    {
        var path = Path.Combine(AppContext.BaseDirectory, "words", $"avoid_{language}.txt");
        return File.Exists(path) ? [.. File.ReadAllText(path).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)] : [];
    }

    static HashSet<string> BookWords(string language)
    {
        IEnumerable<BookShelfRow> books = language switch
        {
            "ES" => new BookShelfConfig_ES().data.Values,
            "PT" => new BookShelfConfig_PT().data.Values,
            _ => new BookShelfConfig_EN().data.Values,
        };
        return [.. books.Where(b => !GloomyBooks.Contains(b.id)).SelectMany(b => b.words).Select(Alphabet.WithoutAccents)];
    }

    /// <summary>Whether the word is a form of another one in the set: such words make dull solutions.</summary>
    static bool IsInflected(string word, HashSet<string> stems)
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
