using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>A level as it is played.</summary>
/// <param name="Language">EN, ES or PT.</param>
/// <param name="Layout">The board that the level's row names.</param>
/// <param name="Target">The score that earns three stars.</param>
/// <param name="Wins">How often the player has won the level before: the last one comes again and again, each time with another deal.</param>
internal sealed record Stage(string Language, int Level, string Layout, int Target, int PileCards, int Wins = 0)
{
    public static readonly string[] Languages = ["EN", "ES", "PT"];

    private const int FirstHardLevel = 31;

    public LevelKind Kind => KindOf(Level);

    /// <summary>Where players meet its board in the order of play.</summary>
    public int Place => Level + Wins;

    public ExtraTerms Pile => new(Level < Lesson.ExtraPile ? 0 : PileCards, Level, Level);

    /// <summary>The levels whose number ends in 5 are hard, and those with a 0 very hard. After them comes a rest.</summary>
    public static LevelKind KindOf(int level) => level < FirstHardLevel ? LevelKind.Ordinary : (level % 10) switch
    {
        5 => LevelKind.Hard,
        0 => LevelKind.VeryHard,
        1 or 6 when level > FirstHardLevel => LevelKind.Rest,
        _ => LevelKind.Ordinary,
    };

    /// <summary>The levels of a language from the first to the last of these. Those after its last level are the last one with its other deals.</summary>
    public static IEnumerable<Stage> Range(string language, int first, int last)
    {
        var levels = WordLanguage.All.Single(l => l.Prefix == language).GetLevels(new TableCfg());
        return from level in Enumerable.Range(first, last - first + 1)
               let wins = Math.Max(0, level - levels.Count)
               where wins < LayoutText.MostDeals
               let row = levels.Find(level - wins)
               select new Stage(language, row.id, row.levelConfigName, row.wordScoreValue, row.orangeAmount, wins);
    }
}
