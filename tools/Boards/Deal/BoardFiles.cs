using Cardwise.Host;
using MainGame;

namespace Cardwise.Boards;

/// <summary>The boards in the package, in a folder for each language, and their solutions beside the test that plays them.</summary>
internal static class BoardFiles
{
    private static string Folder => PackageFolder.Combine("boards");
    private static string Solutions => Path.Combine(PackageFolder.Path, "..", "tests", "Game.Tests", "Boards", "solutions.tsv");

    /// <summary>The board as the players of the level get it.</summary>
    public static GridData Read(Stage stage) => Read(LayoutText.NamesFor(LanguageOf(stage.Language), stage.Layout, stage.Level).First(name => Find(name) != null));

    /// <summary>The name of a board that only this language has, where several name its layout.</summary>
    public static string NameIn(string language, string layout) => LayoutText.NameIn(LanguageOf(language), layout);

    /// <summary>The name of a board that only this level has.</summary>
    public static string NameAt(string language, string layout, int level) => LayoutText.NameAt(LanguageOf(language), layout, level);

    public static GridData Read(string name) => LayoutText.Read(File.ReadAllText(Find(name) ?? throw new FileNotFoundException("No such board", name)));

    /// <summary>Writes these boards and leaves all others as they are.</summary>
    public static void Replace(IReadOnlyDictionary<Wish, Board> boards)
    {
        var solutions = new SortedDictionary<string, string>(
            File.ReadLines(Solutions).Select(line => line.Split('\t')).ToDictionary(line => line[0], line => line[1]), StringComparer.Ordinal);
        foreach (var (wish, board) in boards)
        {
            File.WriteAllText(PathOf(wish.Language, board.Name), LayoutText.WritePacked(board.ToDeal()));
            if (board.Solution.Count > 0)
                solutions[board.Name] = string.Join(' ', board.SolutionWords());
        }

        File.WriteAllText(Solutions, string.Concat(solutions.Select(s => $"{s.Key}\t{s.Value}\n")));
    }

    private static string? Find(string name) => Stage.Languages.Select(language => PathOf(language, name)).FirstOrDefault(File.Exists);

    private static string PathOf(string language, string name) => Path.Combine(Folder, language.ToLowerInvariant(), name);

    private static WordLanguage LanguageOf(string prefix) => WordLanguage.All.Single(l => l.Prefix == prefix);
}
