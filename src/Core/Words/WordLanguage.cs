using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A language that has words to play with: its tables, its word lists, and the few words that the game itself says with cards.</summary>
public sealed record WordLanguage
{
    public static readonly WordLanguage English = new()
    {
        Id = AllLanguage.English,
        Prefix = "EN",
        LongestWord = 11,
        WildName = "WILD",
        PileWord = "WORD",
        GetScores = tables => tables.GetDataConfig<WordScoreConfig_EN>().data.Values,
        GetVariants = _ => [],
        GetBooks = tables => tables.GetDataConfig<BookShelfConfig_EN>().data.Values,
        GetLevels = tables => tables.GetDataConfig<En_A>(),
    };

    /// <summary>In the order in which the player is offered them.</summary>
    public static readonly WordLanguage[] All =
    [
        English,
        new()
        {
            Id = AllLanguage.Spanish,
            Prefix = "ES",
            LongestWord = 9,
            WildName = "COMODÍN",
            PileWord = "ISLA",
            StrangeLetters = "KW",
            GetScores = tables => tables.GetDataConfig<WordScoreConfig_ES>().data.Values,
            GetVariants = tables => tables.GetDataConfig<WordVariantConfig_ES>().data.Values,
            GetBooks = tables => tables.GetDataConfig<BookShelfConfig_ES>().data.Values,
            GetLevels = tables => tables.GetDataConfig<Es_A>(),
        },
        new()
        {
            Id = AllLanguage.Portuguese,
            Prefix = "PT",
            LongestWord = 9,
            WildName = "CURINGA",
            PileWord = "ILHA",
            StrangeLetters = "KWY",
            GetScores = tables => tables.GetDataConfig<WordScoreConfig_PT>().data.Values,
            GetVariants = tables => tables.GetDataConfig<WordVariantConfig_PT>().data.Values,
            GetBooks = tables => tables.GetDataConfig<BookShelfConfig_PT>().data.Values,
            GetLevels = tables => tables.GetDataConfig<Pt_A>(),
        },
    ];

    public required AllLanguage Id { get; init; }

    /// <summary>What the names of its text assets begin with.</summary>
    public required string Prefix { get; init; }

    /// <summary>The letters of the longest words in its dictionary.</summary>
    public required int LongestWord { get; init; }

    /// <summary>What stands on a wild card.</summary>
    public required string WildName { get; init; }

    /// <summary>The word of four letters that the rules spell with the pile.</summary>
    public required string PileWord { get; init; }

    /// <summary>Those that hardly any of its words has. No card gets one of them by chance.</summary>
    public string StrangeLetters { get; init; } = "";

    public required Func<TableCfg, IEnumerable<WordScoreRow>> GetScores { get; init; }

    public required Func<TableCfg, IEnumerable<WordVariantRow>> GetVariants { get; init; }

    public required Func<TableCfg, IEnumerable<BookShelfConfig>> GetBooks { get; init; }

    /// <summary>Its levels. English ones differ by test group, and these are group A's.</summary>
    public required Func<TableCfg, ILevelTable> GetLevels { get; init; }

    /// <summary>English for a language that has no words.</summary>
    public static WordLanguage Of(AllLanguage language) => Find(language) ?? English;

    /// <summary>Null for a language that has no words.</summary>
    public static WordLanguage? Find(AllLanguage language)
    {
        foreach (var known in All)
            if (known.Id == language) return known;
        return null;
    }
}
