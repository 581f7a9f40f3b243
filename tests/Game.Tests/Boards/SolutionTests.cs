using Cardwise.Boards;
using Cardwise.Host;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Every board that a level can reach is there, and its solution wins the levels that are played on it.</summary>
public class SolutionTests
{
    [Fact]
    public void Every_board_is_won_by_its_solution()
    {
        var layouts = Levels<En_A, En_AClass>(AllLanguage.English).Concat(Levels<En_B, En_BClass>(AllLanguage.English))
            .Concat(Levels<En_C, En_CClass>(AllLanguage.English)).Concat(Levels<Es_A, Es_AClass>(AllLanguage.Spanish))
            .Concat(Levels<Pt_A, Pt_AClass>(AllLanguage.Portuguese)).GroupBy(level => level.Row.levelConfigName);
        var models = new[] { AllLanguage.English, AllLanguage.Spanish, AllLanguage.Portuguese }
            .ToDictionary(language => language, language => new WordMapModel(new Player(language), TableMgr.S.tableCfg, WordAssets.ReadText, new Random(1)));

        var problems = layouts.Select(layout => Problem(layout.Key, [.. layout], models[layout.First().Language])).OfType<string>();

        Assert.Empty(problems);
    }

    private static IEnumerable<(AllLanguage Language, LevelRow Row)> Levels<TTable, TRow>(AllLanguage language)
        where TTable : ConfigTable<int, TRow>, new() where TRow : LevelRow =>
        new TTable().data.Values.Select(row => (language, (LevelRow)row));

    private static string? Problem(string layout, List<(AllLanguage Language, LevelRow Row)> levels, WordMapModel model)
    {
        var deal = LayoutText.Read(File.ReadAllText(PackageFolder.Combine($"boards/{layout}")));
        if (!WrittenSolutions.ByLayout.TryGetValue(layout, out var words))
            return deal.data.TrueForAll(card => card.word == "") ? null : $"{layout}: no solution";

        var uid = 0L;
        deal.data.ForEach(card => card.UID = ++uid);
        var level = new LevelBoard(deal, new BoardServices(model, () => ++uid, new Random(1)));
        var played = new PlayedWords();
        var problem = Replay.Play(level, words, word => model.GetTrueWords(word).Count > 0 && played.Add(level.Grid));
        if (problem != null) return $"{layout}: {problem}";
        if (!level.IsWon) return $"{layout}: {level.Grid.GetRemainCardCount()} cards are left";
        var missed = levels.Find(l => level.Score < l.Row.wordScoreValue || !played.Meet(l.Row.bonusType, l.Row.bonusNum, level.Score)).Row;
        return missed == null ? null : $"{layout}: {level.Score} points or the goal {missed.bonusType}:{missed.bonusNum} miss level {missed.id}";
    }

    private sealed record Player(AllLanguage configLanguage) : IWordRecords
    {
        public IEnumerable<BookData> GetBooks() => [];
    }
}
