using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>Gathers from the level tables every board that a level can reach, in the order of play.</summary>
internal static class WishList
{
    /// <summary>What the column about made-up letters says of rows whose words are for the player.</summary>
    private const int Written = 0;

    /// <summary>What the game gives to everybody who has played all levels of these languages.</summary>
    private static readonly LevelRow AfterTheTable = new Es_AClass(1001, "lv2072", 2, ["NONE"], 500, 1, "700", 5);

    /// <summary>The first level after the table of a language, whose board all later ones share; null for any other level.</summary>
    public static LevelRow? FindAfterTable(string language, int level) => language != "EN" && level == AfterTheTable.id ? AfterTheTable : null;

    public static List<Wish> Read()
    {
        List<(string Language, LevelRow Row)> rows =
        [
            .. Rows<En_A, En_AClass>("EN"), .. Rows<En_B, En_BClass>("EN"), .. Rows<En_C, En_CClass>("EN"), .. Rows<En_D, En_DClass>("EN"),
            .. Rows<Es_A, Es_AClass>("ES"), ("ES", AfterTheTable), .. Rows<Pt_A, Pt_AClass>("PT"), ("PT", AfterTheTable),
        ];
        var languages = rows.ToLookup(r => r.Row.levelConfigName, r => r.Language);
        return [.. rows.GroupBy(r => (r.Language, r.Row.levelConfigName), r => r.Row)
            .Select(levels => Gather(levels.Key.Language, NameOf(levels.Key), [.. levels]))
            .OrderBy(w => w.Language, StringComparer.Ordinal).ThenBy(w => w.FirstLevel)
            .ThenBy(w => w.Name, StringComparer.Ordinal)];

        // The first language of a layout has the file with its plain name.
        string NameOf((string Language, string Layout) board) =>
            languages[board.Layout].First() == board.Language ? board.Layout : BoardFiles.NameIn(board.Language, board.Layout);
    }

    private static IEnumerable<(string Language, LevelRow Row)> Rows<TTable, TRow>(string language)
        where TTable : ConfigTable<int, TRow>, new() where TRow : LevelRow =>
        new TTable().data.Values.Select(row => (language, (LevelRow)row));

    /// <param name="levels">Those of the largest test group come first, and decide.</param>
    private static Wish Gather(string language, string name, List<LevelRow> levels)
    {
        var first = levels[0];
        var goals = levels.Where(row => row.bonusType != 0).Select(row => Goal.Read(row.bonusType, row.bonusNum)).Distinct();
        return new Wish(
            name,
            StageOf(first),
            StageOf(levels.MinBy(row => row.orangeAmount)!),
            levels.Where(row => row.GetType() == first.GetType()).CountBy(row => Stage.KindOf(row.id)).MaxBy(kind => kind.Value).Key,
            levels.Max(row => row.wordScoreValue),
            [.. goals],
            first.words is ["NONE"] || first.autoCreate != Written || !Lesson.NeedsWords(first.id) ? [] : first.words);

        Stage StageOf(LevelRow row) => new(language, row.id, row.levelConfigName, row.wordScoreValue, row.orangeAmount);
    }
}
