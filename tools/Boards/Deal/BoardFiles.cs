using Cardwise.Host;
using MainGame;

namespace Cardwise.Boards;

/// <summary>The boards in the package, in a folder for each language.</summary>
internal static class BoardFiles
{
    private static string Folder => PackageFolder.Combine("boards");

    /// <summary>The board as the players of the level get it.</summary>
    public static GridData Read(Stage stage) => Read(LayoutText.NamesFor(LanguageOf(stage.Language), stage.Layout, stage.Level, stage.Wins).First(name => Find(name) != null));

    /// <summary>The name of a board that only this language has, where several name its layout.</summary>
    public static string NameIn(string language, string layout) => LayoutText.NameIn(LanguageOf(language), layout);

    /// <summary>The name of a board that only this level has.</summary>
    public static string NameAt(string language, string layout, int level) => LayoutText.NameAt(LanguageOf(language), layout, level);

    /// <summary>The name of a board for a level that was won before.</summary>
    public static string NameAgain(Stage stage) => LayoutText.NameAgain(LanguageOf(stage.Language), stage.Layout, stage.Level, stage.Wins);

    public static GridData Read(string name) => LayoutText.Read(File.ReadAllText(Find(name) ?? throw new FileNotFoundException("No such board", name)));

    /// <summary>Writes the board with its solution and leaves all others as they are.</summary>
    public static void Replace(Wish wish, Board board)
    {
        File.WriteAllText(PathOf(wish.Language, board.Name), LayoutText.WritePacked(board.ToDeal()));
        SolutionFiles.Replace(SolutionFiles.Levels, [board]);
    }

    private static string? Find(string name) => Stage.Languages.Select(language => PathOf(language, name)).FirstOrDefault(File.Exists);

    private static string PathOf(string language, string name) => Path.Combine(Folder, language.ToLowerInvariant(), name);

    private static WordLanguage LanguageOf(string prefix) => WordLanguage.All.Single(l => l.Prefix == prefix);
}
