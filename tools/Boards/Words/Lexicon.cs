using Cardwise.Host;
using Newtonsoft.Json;

namespace Cardwise.Boards;

/// <summary>The words of a language: those that the game accepts, and the common ones with the best known first.</summary>
internal class Lexicon
{
    private const int KnownWords = 9000;

    private readonly HashSet<string> dictionary;
    private readonly HashSet<string> common;
    private readonly ILookup<int, string> byLength;

    protected Lexicon(string language)
    {
        Alphabet = new Alphabet(language);
        Common = Read(PackageFolder.Combine($"words/{language}_common.json"));
        common = [.. Common];
        dictionary = [.. Directory.GetFiles(PackageFolder.Combine("words"), $"{language}_dic_*.json").SelectMany(Read)];
        byLength = Common.ToLookup(w => w.Length);
        Vocabulary = [.. Common.Take(KnownWords).Index().Select(w => new KnownWord(Make(w.Item, w.Index)))
            .Where(w => w.Word.Length is >= 2 and <= 9)];
    }

    public Alphabet Alphabet { get; }

    /// <summary>The words that a player may know.</summary>
    public List<KnownWord> Vocabulary { get; }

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
        return new Word(text, cards, cards.Sum(Alphabet.Points), rank);
    }

    private static string[] Read(string path) => JsonConvert.DeserializeObject<string[]>(File.ReadAllText(path))!;
}
