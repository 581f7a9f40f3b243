using Cardwise.Host;
using MainGame;
using Newtonsoft.Json;
using TableDataConfig;
using ZendaFramework;

namespace Cardwise.Boards;

/// <summary>The words of a language: those that the game accepts, and the common ones with the best known first.</summary>
internal class Lexicon
{
    private const int BeginnersWords = 3000;
    private const int PlayersWords = 7000;

    private const int ShortestWord = 2;

    private readonly HashSet<string> common;
    private readonly List<string> shortWords;
    private readonly WordMapModel game;

    protected Lexicon(string language)
    {
        Alphabet = new Alphabet(language);
        var played = WordLanguage.All.Single(l => l.Prefix == language);
        // Lists are read when they are first asked for, and games run side by side.
        game = new WordMapModel(new NewPlayer(played.Id), new TableCfg(), name => File.ReadAllText(PathOf(name)), new Random()).With(new Random());
        Common = Read($"{language}_common");
        common = [.. Common];
        var dictionary = Enumerable.Range(ShortestWord, played.LongestWord - ShortestWord + 1).ToDictionary(length => length, length => Read($"{language}_dic_{length}"));
        // They begin with the commonest words.
        shortWords = [.. new[] { dictionary[3], dictionary[4], dictionary[5] }.SelectMany(words => words.Take(words.Length / 2))];
        SimpleWords = new Vocabulary(Common.Take(BeginnersWords), Alphabet);
        KnownWords = new Vocabulary(Common.Take(PlayersWords), Alphabet);
        AllWords = new Vocabulary(dictionary.Values.SelectMany(words => words), Alphabet);
    }

    public Alphabet Alphabet { get; }

    /// <summary>The words that everybody knows.</summary>
    public Vocabulary SimpleWords { get; }

    /// <summary>The words that most players know.</summary>
    public Vocabulary KnownWords { get; }

    public Vocabulary AllWords { get; }

    protected string[] Common { get; }

    /// <summary>
    /// All that somebody may try on a small board: the words that the game would offer as the best, and the commoner half of the short ones.
    /// </summary>
    public IEnumerable<Word> WellKnown() => Common.Concat(shortWords).Select(Alphabet.WithoutAccents).Distinct().Select(text => Make(text));

    /// <summary>Whether the game accepts the word.</summary>
    public bool IsWord(string text) => game.GetTrueWords(text).Count > 0;

    public bool IsCommon(string text) => common.Contains(text);

    /// <summary>What the game itself answers on a board with these dice.</summary>
    public IBoardWords PlayWith(Random dice) => game.With(dice);

    /// <param name="rank">Its place in the list of common words.</param>
    public Word Make(string text, int rank = 0)
    {
        text = Alphabet.WithoutAccents(text);
        var cards = Alphabet.Split(text);
        return new Word(text, cards, cards.Sum(Alphabet.Points), rank) 
        {
            RareCards = Array.FindAll(cards, Alphabet.IsRare),
            Burden = cards.Sum(Alphabet.Burden),
        };
    }

    private static string PathOf(string name) => PackageFolder.Combine($"words/{name}.json");

    private static string[] Read(string name) => JsonConvert.DeserializeObject<string[]>(File.ReadAllText(PathOf(name)))!;
}
