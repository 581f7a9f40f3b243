using System.Diagnostics;
using ZendaFramework;

namespace MainGame;

/// <summary>What belongs to one word language. Whatever is not loaded yet is when it is first needed.</summary>
public sealed partial class WordMapModel
{
    private LanguageLetters? loaded;
    private AccentVariants? variants;
    private WordDictionary? dictionary;
    private WordPool? bookWords;
    private WordPool? commonWords;

    private LanguageLetters Letters => loaded ??= new(records.configLanguage, tables, readText, random);

    private AccentVariants Variants => variants ?? Build(ref variants, () => InitVariant(Letters.Language.Id));

    private WordDictionary Dictionary => dictionary ?? Build(ref dictionary, () => InitWordMap(Letters.Language.Id));

    private WordPool BookWords => bookWords ?? Build(ref bookWords, () => InitBookWordMap());

    private WordPool CommonWords => commonWords ?? Build(ref commonWords, InitCommonWordMap);

    private PoolWords Pools => new(Letters.Language, Variants, tables, readText);

    /// <summary>
    /// The same words with dice of their own, for games that run side by side. Nothing is loaded when they are asked.
    /// </summary>
    public WordMapModel With(Random dice) => new(records, tables, readText, dice)
    {
        variants = Variants,
        dictionary = Dictionary,
        bookWords = BookWords,
        commonWords = CommonWords,
    };

    public void InitVariant(AllLanguage language) => variants = new(WordLanguage.Of(language).GetVariants(tables));

    public void InitWordMap(AllLanguage language)
    {
        var time = Stopwatch.StartNew();
        var words = WordLanguage.Of(language);
        dictionary = new(words, [.. words.GetScores(tables).Select(row => row.id)], Variants, readText);
        Log.i($"初始化词库 {language} 耗时{time.ElapsedMilliseconds}ms");
    }

    /// <param name="newBook">A book that counts as unlocked whatever its record says.</param>
    public void InitBookWordMap(int newBook = 0) =>
        bookWords = new(Pools.OfBooks(records.GetBooks().Where(book => book.unlock || book.id == newBook)));

    public void InitCommonWordMap() => commonWords = new(Pools.Common());

    /// <summary>The language has changed.</summary>
    internal void Unload() => (loaded, variants, dictionary, bookWords, commonWords) = (null, null, null, null, null);

    private static T Build<T>(ref T? part, Action init) where T : class
    {
        init();
        return part!;
    }

    private void Load()
    {
        Unload();
        InitVariant(Letters.Language.Id);
        InitWordMap(Letters.Language.Id);
        InitCommonWordMap();
    }
}
