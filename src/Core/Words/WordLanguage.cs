using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The letters of a word language, and the words that the game avoids in it.</summary>
internal sealed class WordLanguage
{
    private readonly Lazy<RudeWords> rude;

    public WordLanguage(AllLanguage language, TableCfg tables, Func<string, string> readText, Random random)
    {
        Id = language;
        Scores = new LetterScores(GetScores(tables, language));
        Draws = new LetterDraws(Scores, new LetterScores(GetScores(tables, AllLanguage.English)), random);
        rude = new(() => new RudeWords(readText($"{WordAssets.GetPrefix(language)}_rude")));
    }

    public AllLanguage Id { get; }

    public LetterScores Scores { get; }

    public LetterDraws Draws { get; }

    public RudeWords Rude => rude.Value;

    public static IEnumerable<WordScoreRow> GetScores(TableCfg tables, AllLanguage language) => language switch
    {
        AllLanguage.English => tables.GetDataConfig<WordScoreConfig_EN>().data.Values,
        AllLanguage.Spanish => tables.GetDataConfig<WordScoreConfig_ES>().data.Values,
        AllLanguage.Portuguese => tables.GetDataConfig<WordScoreConfig_PT>().data.Values,
        _ => [],
    };

    public static IEnumerable<WordVariantRow> GetVariants(TableCfg tables, AllLanguage language) => language switch
    {
        AllLanguage.Spanish => tables.GetDataConfig<WordVariantConfig_ES>().data.Values,
        AllLanguage.Portuguese => tables.GetDataConfig<WordVariantConfig_PT>().data.Values,
        _ => [],
    };
}
