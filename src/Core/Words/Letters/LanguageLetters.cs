using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The letters of a word language, and the words that the game avoids in it.</summary>
internal sealed class LanguageLetters
{
    private readonly Lazy<RudeWords> rude;

    public LanguageLetters(WordLanguage language, TableCfg tables, Func<string, string> readText, Random random)
    {
        Language = language;
        Scores = new LetterScores(language.GetScores(tables));
        Draws = new LetterDraws(Scores, new LetterScores(WordLanguage.English.GetScores(tables)), random);
        rude = new(() => new RudeWords(readText($"{language.Prefix}_rude")));
    }

    public WordLanguage Language { get; }

    public LetterScores Scores { get; }

    public LetterDraws Draws { get; }

    public RudeWords Rude => rude.Value;
}
