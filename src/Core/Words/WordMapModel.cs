using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The word model: which words count, what letters are worth, which letters the game makes up. All of it follows the word
/// language of the player's records.
/// </summary>
/// <param name="readText">Gives the text of an asset by its name.</param>
public sealed partial class WordMapModel(IWordRecords records, TableCfg tables, Func<string, string> readText, Random random)
    : IModel, IBoardWords
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    public WordMapModel() : this(new SavedWordRecords(), TableMgr.S.tableCfg, WordAssets.ReadText, Engine.Current.Random)
    {
    }

    public bool IsEnglish => Letters.Language == WordLanguage.English;

    public void OnInit()
    {
        Load();
        events.Register(EventID.ChangeConfigLanguage, (_, _) => Load());
        // It comes before the book's record says that it is unlocked.
        events.Register<BookUnlock>(unlock => InitBookWordMap(unlock.Book));
        events.Register(EventID.BookFindWord, (_, _) => bookWords = null);
    }

    public void OnDeinit() => events.UnRegisterAll();

    /// <summary>
    /// The dictionary words that a tray word stands for, where each wild letter may be any one. Empty when it is no word.
    /// </summary>
    public List<string> GetTrueWords(string word) => Dictionary.GetTrueWords(word);

    /// <summary>Reads what words mean, and which are well known, before the first word that is shown has to wait for it.</summary>
    public void Prepare()
    {
        var letters = Letters;
        Task.Run(() => letters.Definitions.Explain(letters.WellKnown[0]));
    }

    /// <summary>
    /// The true words that may be recorded and shown for a tray word: no rude one while a polite one fits, and first the best known
    /// that has a meaning.
    /// </summary>
    public List<string> GetShownWords(string word)
    {
        var words = GetTrueWords(word);
        if (words.Count < 2) return words;
        var polite = Letters.Rude.Avoid(words);
        var best = Letters.WellKnown.Intersect(polite).FirstOrDefault()
            ?? Letters.ReadWords(word.Length).Intersect(polite).FirstOrDefault(Letters.Definitions.Explain);
        return best == null ? polite : [.. polite.Prepend(best).Distinct()];
    }

    /// <summary>The same with pauses for the frames. Where many words must be looked at, it gives one for each first letter.</summary>
    public Task<List<string>> GetTrueWordsAsync(string word, CancellationToken token) => Dictionary.GetTrueWordsAsync(word, token);

    /// <summary>The first word found that some of the letters form, the longest tried first; null when there is none.</summary>
    public Task<string?> TryGetTrueWordAsync(List<string> letters, CancellationToken token) =>
        new LongestWordSearch(GetTrueWordsAsync).Find(letters, token);

    /// <inheritdoc cref="WordDictionary.CanSpell"/>
    public Task<bool> CanSpell(string letters, Func<string, bool> passes) => Dictionary.CanSpell(letters, passes);

    public List<string> GetTrueBookWords(string word) => BookWords.Find(word);

    public List<string> GetTrueCommonWords(string word) => CommonWords.Find(word);

    /// <summary>The book words that fit, else the common words.</summary>
    public List<string> GetExtraLongWords(string word) =>
        GetTrueBookWords(word) is { Count: > 0 } found ? found : GetTrueCommonWords(word);

    public int GetWordScore(string letter) => Letters.Scores.GetWordScore(letter);

    public string GetRandomWord() => Letters.Draws.GetRandomWord();

    public string GetRandomWordByDiff(List<string>? ignoreWords) => Letters.Draws.GetRandomWordByDiff(ignoreWords);

    public string? GetRandomWordByExtraWord(List<int> extraWordScore, string igornWord) =>
        Letters.Draws.GetRandomWordByExtraWord(extraWordScore, igornWord);

    public List<string> GetMaxScoreWord(List<string> letters, int count) => Letters.Draws.GetMaxScoreWord(letters, count);

    public string GetWordByScore(string letter, Dictionary<int, (List<string> Letters, List<float> Weights)> dic) =>
        Letters.Draws.GetWordByScore(letter, dic);

    /// <inheritdoc cref="AccentVariants.LetterCanVariant"/>
    public bool LetterCanVariant(string letter) => Variants.LetterCanVariant(letter);

    /// <inheritdoc cref="AccentVariants.LetterHasBariant"/>
    public bool LetterHasBariant(string letter) => Variants.LetterHasBariant(letter);

    public bool WordCanVariant(string word) => Variants.WordCanVariant(word);

    public bool WordHasVariant(string word) => Variants.WordHasVariant(word);

    public string ResetLetter(string letter) => Variants.ResetLetter(letter);

    public string ResetWord(string word) => Variants.ResetWord(word);

    public string[] ResetWord(string[] words) => Array.ConvertAll(words, ResetWord);

    /// <inheritdoc cref="AccentVariants.GetWordVariants"/>
    public List<string> GetWordVariants(string word) => Variants.GetWordVariants(word);

    /// <summary>The text of each place's first option, then every text that has another option in one place.</summary>
    public static List<string> GetCombinationsWithFirstElements(List<List<string>>? input)
    {
        if (input is not { Count: > 0 }) return [];
        var first = string.Concat(input.Select(options => options is [var option, ..] ? option[0] : '\0'));
        var others = input.SelectMany((options, i) => options.Skip(1).Select(option => first[..i] + option[0] + first[(i + 1)..]));
        return [.. others.Prepend(first).Distinct()];
    }
}
