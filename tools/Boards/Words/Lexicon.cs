using Cardwise.Host;
using Newtonsoft.Json;

namespace Cardwise.Boards;

/// <summary>The words of a language: those that the game accepts, and the common ones with the best known first.</summary>
internal class Lexicon
{
    private const int BeginnersWords = 3000;
    private const int PlayersWords = 7000;

    private readonly HashSet<string> dictionary;
    private readonly HashSet<string> common;
    private readonly ILookup<int, string> byLength;

    protected Lexicon(string language)
    {
        Alphabet = new Alphabet(language);
        Common = Read(PackageFolder.Combine($"words/{language}_common.json"));
        common = [.. Common];
        dictionary = [.. Directory.GetFiles(PackageFolder.Combine("words"), $"{language}_dic_*.json").SelectMany(Read).Select(Plain).OfType<string>()];
        byLength = Common.ToLookup(w => w.Length);
        SimpleWords = new Vocabulary(Common.Take(BeginnersWords), Alphabet);
        KnownWords = new Vocabulary(Common.Take(PlayersWords), Alphabet);
        AllWords = new Vocabulary(dictionary, Alphabet);
    }

    public Alphabet Alphabet { get; }

    /// <summary>The words that everybody knows.</summary>
    public Vocabulary SimpleWords { get; }

    /// <summary>The words that most players know.</summary>
    public Vocabulary KnownWords { get; }

    public Vocabulary AllWords { get; }

    protected string[] Common { get; }

    /// <summary>All that the game calls well known: the words that it would offer as the best.</summary>
    public IEnumerable<Word> WellKnown() => Common.Select(text => Make(text));

    /// <summary>Whether the game accepts the word.</summary>
    public bool IsWord(string text) => dictionary.Contains(text);

    public bool IsCommon(string text) => common.Contains(text);

    /// <summary>Common words that fit a pattern with "$" for any letter.</summary>
    public List<string> Matching(string pattern)
    {
        if (!pattern.Contains('$'))
            return IsCommon(pattern) ? [pattern] : [];
        return [.. byLength[pattern.Length].Where(w => !pattern.Where((c, i) => c != '$' && c != w[i]).Any()).Take(3)];
    }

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

    /// <summary>The word in the letters of the cards; null for one with several accents, which the game does not find among them.</summary>
    private static string? Plain(string word)
    {
        var plain = Alphabet.WithoutAccents(word);
        return plain.Zip(word).Count(pair => pair.First != pair.Second) > 1 ? null : plain;
    }

    private static string[] Read(string path) => JsonConvert.DeserializeObject<string[]>(File.ReadAllText(path))!;
}
