using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>Gathers from the level tables every layout that a level can reach, in the order of play.</summary>
internal static class WishList
{
    private const int FirstHardLevel = 31;
    private const int DrawnLetters = 1;

    public static List<Wish> Read()
    {
        var rows = Rows<En_A, En_AClass>("EN").Concat(Rows<En_B, En_BClass>("EN"))
            .Concat(Rows<En_C, En_CClass>("EN")).Concat(Rows<En_D, En_DClass>("EN"))
            .Concat(Rows<Es_A, Es_AClass>("ES")).Concat(Rows<Pt_A, Pt_AClass>("PT"));
        return [.. rows.GroupBy(r => r.Row.levelConfigName).Select(Gather)
            .OrderBy(w => w.Language, StringComparer.Ordinal).ThenBy(w => w.FirstLevel)
            .ThenBy(w => w.Name, StringComparer.Ordinal)];
    }

    private static IEnumerable<(string Language, LevelRow Row)> Rows<TTable, TRow>(string language)
        where TTable : ConfigTable<int, TRow>, new() where TRow : LevelRow =>
        new TTable().data.Values.Select(row => (language, (LevelRow)row));

    private static Wish Gather(IGrouping<string, (string Language, LevelRow Row)> layout)
    {
        var languages = layout.Select(l => l.Language).Distinct().ToList();
        var first = layout.MinBy(l => l.Row.id).Row;
        var goals = layout.Where(l => l.Row.bonusType != 0).Select(l => Goal.Read(l.Row.bonusType, l.Row.bonusNum)).Distinct();
        return new Wish(
            layout.Key,
            languages.Count == 1 ? languages[0] : "",
            first.id,
            layout.Max(l => GradeOf(l.Row.id)),
            layout.Max(l => l.Row.wordScoreValue),
            first.wordScoreValue,
            first.orangeAmount,
            [.. goals],
            first.words is ["NONE"] || first.autoCreate == DrawnLetters ? [] : first.words,
            first.autoCreate == DrawnLetters);
    }

    private static int GradeOf(int level) => level < FirstHardLevel ? 0 : (level % 10) switch { 5 => 1, 0 => 2, _ => 0 };
}
