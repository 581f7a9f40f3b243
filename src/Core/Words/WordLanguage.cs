using System.Diagnostics;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Everything that depends on the word language, loaded for one of them.</summary>
internal sealed class WordLanguage
{
    private readonly PoolWords pools;
    private readonly Lazy<RudeWords> rude;

    public WordLanguage(AllLanguage language, TableCfg tables, Func<string, string> readText, Random random)
    {
        var time = Stopwatch.StartNew();
        Scores = new LetterScores(GetScores(tables, language));
        Draws = new LetterDraws(Scores, new LetterScores(GetScores(tables, AllLanguage.English)), random);
        Variants = new AccentVariants(GetVariants(tables, language));
        Dictionary = new WordDictionary(language, Scores.Letters, Variants, readText);
        pools = new PoolWords(language, Variants, tables, readText);
        CommonWords = new WordPool(pools.Common());
        rude = new(() => new RudeWords(readText($"{WordAssets.GetPrefix(language)}_rude")));
        Log.i($"初始化词库 {language} 耗时{time.ElapsedMilliseconds}ms");
    }

    public LetterScores Scores { get; }

    public LetterDraws Draws { get; }

    public AccentVariants Variants { get; }

    public WordDictionary Dictionary { get; }

    public WordPool CommonWords { get; }

    public RudeWords Rude => rude.Value;

    /// <param name="newBook">A book that counts as unlocked whatever its record says.</param>
    public WordPool GetBookWords(IEnumerable<BookData> books, int newBook = 0) =>
        new(pools.OfBooks(books.Where(book => book.unlock || book.id == newBook)));

    private static IEnumerable<WordScoreRow> GetScores(TableCfg tables, AllLanguage language) => language switch
    {
        AllLanguage.English => tables.GetDataConfig<WordScoreConfig_EN>().data.Values,
        AllLanguage.Spanish => tables.GetDataConfig<WordScoreConfig_ES>().data.Values,
        AllLanguage.Portuguese => tables.GetDataConfig<WordScoreConfig_PT>().data.Values,
        _ => [],
    };

    private static IEnumerable<WordVariantRow> GetVariants(TableCfg tables, AllLanguage language) => language switch
    {
        AllLanguage.Spanish => tables.GetDataConfig<WordVariantConfig_ES>().data.Values,
        AllLanguage.Portuguese => tables.GetDataConfig<WordVariantConfig_PT>().data.Values,
        _ => [],
    };
}
