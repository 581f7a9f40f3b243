using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The letters of a word language, and the words that the game avoids in it.</summary>
internal sealed class LanguageLetters
{
    private readonly Lazy<RudeWords> rude;

    public LanguageLetters(AllLanguage language, TableCfg tables, Func<string, string> readText, Random random)
    {
        Language = WordLanguage.Of(language);
        // In a language that has no words all letters are worth the same.
        Scores = new LetterScores(WordLanguage.Find(language)?.GetScores(tables) ?? []);
        Draws = new LetterDraws(Scores, new LetterScores(WordLanguage.English.GetScores(tables)), Language.StrangeLetters, random);
        rude = new(() => new RudeWords(readText($"{Language.Prefix}_rude")));
    }

    public WordLanguage Language { get; }

    public LetterScores Scores { get; }

    public LetterDraws Draws { get; }

    public RudeWords Rude => rude.Value;
}
