using Cardwise.Server;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The letters of a word language, and the words that the game avoids in it.</summary>
internal sealed class LanguageLetters
{
    private readonly Func<string, string> readText;

    public LanguageLetters(AllLanguage language, TableCfg tables, Func<string, string> readText, Random random)
    {
        Language = WordLanguage.Of(language);
        // In a language that has no words all letters are worth the same.
        Scores = new LetterScores(WordLanguage.Find(language)?.GetScores(tables) ?? []);
        Draws = new LetterDraws(Scores, new LetterScores(WordLanguage.English.GetScores(tables)), Language.StrangeLetters, random);
        this.readText = readText;
    }

    public WordLanguage Language { get; }

    public LetterScores Scores { get; }

    public LetterDraws Draws { get; }

    public RudeWords Rude => field ??= new(readText($"{Language.Prefix}_rude"));

    /// <summary>The commonest first.</summary>
    public List<string> WellKnown => field ??= WordListReader.ReadAll(readText($"{Language.Prefix}_common"));

    /// <summary>All words of a length that count, the commonest first. A search that tries the alphabet loses this order.</summary>
    public List<string> ReadWords(int length) => WordListReader.ReadAll(readText($"{Language.Prefix}_dic_{length}"));

    public WordDefinitions Definitions => WordDefinitions.In(I18NMgr.GetLanCode(Language.Id))!;
}
