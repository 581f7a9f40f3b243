using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>Gathers from the level tables every board that a level can reach, in the order of play.</summary>
internal static class WishList
{
    /// <summary>What the column about made-up letters says of rows whose words are for the player.</summary>
    private const int Written = 0;

    /// <summary>Up to here no board comes twice. From there on players meet those of the first time again.</summary>
    private const int LastNewDeal = 1000;

    /// <summary>What the game falls back on where a level has no row or no board.</summary>
    private static readonly LevelRow AfterTheTable = new Es_AClass(1001, "lv2072", 2, ["NONE"], 500, 1, "700", 5);

    public static List<Layout> Read()
    {
        List<(string Language, LevelRow Row)> rows =
        [
            .. Rows<En_A, En_AClass>("EN"), .. Rows<En_B, En_BClass>("EN"), .. Rows<En_C, En_CClass>("EN"), .. Rows<En_D, En_DClass>("EN"),
            .. Rows<Es_A, Es_AClass>("ES"), ("ES", AfterTheTable), .. Rows<Pt_A, Pt_AClass>("PT"), ("PT", AfterTheTable),
        ];
        var languages = rows.ToLookup(r => r.Row.levelConfigName, r => r.Language);
        List<Layout> layouts = [.. rows.GroupBy(r => (r.Language, r.Row.levelConfigName), r => r.Row)
            .SelectMany(levels => Gather(levels.Key.Language, NameOf(levels.Key), [.. levels]))
            .OrderBy(layout => layout.Language, StringComparer.Ordinal).ThenBy(layout => layout.Whole.FirstLevel)
            .ThenBy(layout => layout.Whole.Name, StringComparer.Ordinal)];
        return [.. layouts, .. RepeatLast([.. layouts.SelectMany(layout => layout.Deals)])];

        // The first language of a layout has the file with its plain name.
        string NameOf((string Language, string Layout) board) =>
            languages[board.Layout].First() == board.Language ? board.Layout : BoardFiles.NameIn(board.Language, board.Layout);
    }

    /// <summary>Where a layout comes again with quite another target it has another size too, and so another figure.</summary>
    private static IEnumerable<Layout> Gather(string language, string name, List<LevelRow> levels)
    {
        // Each test group meets the layout for the first time at a level of its own.
        var firsts = levels.GroupBy(row => row.GetType()).Select(group => group.MinBy(row => row.id)!).ToHashSet();
        return levels.GroupBy(row => firsts.Contains(row) || row.id > LastNewDeal ? 0 : row.id).OrderBy(deal => deal.Key)
            .GroupBy(deal => deal.First().wordScoreValue, deal => (Wish: ToWish(language, deal.Key == 0 ? name : BoardFiles.NameAt(language, levels[0].levelConfigName, deal.Key), [.. deal]), Rows: deal))
            .Select(deals => ToLayout(language, [.. deals.Select(deal => deal.Wish)], [.. deals.SelectMany(deal => deal.Rows)]));
    }

    /// <summary>Where the last level has a deal of its own it comes again with others, each on another figure, like levels that follow each other.</summary>
    private static IEnumerable<Layout> RepeatLast(List<Wish> deals) =>
        from language in Stage.Languages
        from stage in Stage.Range(language, LastNewDeal + 1, LastNewDeal + LayoutText.MostDeals)
        where stage.Wins > 0
        let wish = deals.Find(deal => deal.First == stage with { Wins = 0 })! with { Name = BoardFiles.NameAgain(stage), First = stage, Last = stage }
        select new Layout(wish, [wish], [stage.Place]);

    private static Layout ToLayout(string language, List<Wish> deals, List<LevelRow> levels) => new(
        ToWish(language, deals[0].Name, levels), deals,
        [.. levels.Where(row => row == levels[0] || (row.GetType() == levels[0].GetType() && row.id <= LastNewDeal)).Select(row => row.id)]);

    private static IEnumerable<(string Language, LevelRow Row)> Rows<TTable, TRow>(string language)
        where TTable : ConfigTable<int, TRow>, new() where TRow : LevelRow =>
        new TTable().data.Values.Select(row => (language, (LevelRow)row));

    /// <param name="levels">Those of the largest test group come first, and decide.</param>
    private static Wish ToWish(string language, string name, List<LevelRow> levels)
    {
        var first = levels[0];
        var goals = levels.Where(row => row.bonusType != 0).Select(row => Goal.Read(row.bonusType, row.bonusNum)).Distinct();
        return new Wish(
            name,
            StageOf(first),
            StageOf(levels.MinBy(row => row.orangeAmount)!),
            levels.Where(row => row.GetType() == first.GetType()).Min(row => Stage.KindOf(row.id)),
            levels.Max(row => row.wordScoreValue),
            [.. goals],
            first.words is ["NONE"] || first.autoCreate != Written || !Lesson.NeedsWords(first.id) ? [] : first.words);

        Stage StageOf(LevelRow row) => new(language, row.id, row.levelConfigName, row.wordScoreValue, row.orangeAmount);
    }
}
