using Cardwise.Host;
using MainGame;

namespace Cardwise.Boards;

/// <summary>The boards in the package, and their solutions beside the test that plays them.</summary>
internal static class BoardFiles
{
    private static string Folder => PackageFolder.Combine("boards");
    private static string Solutions => Path.Combine(PackageFolder.Path, "..", "tests", "Game.Tests", "Boards", "solutions.tsv");

    /// <summary>The board as the players of the level get it.</summary>
    public static GridData Read(Stage stage)
    {
        var own = NameIn(stage.Language, stage.Layout);
        return Read(File.Exists(Path.Combine(Folder, own)) ? own : stage.Layout);
    }

    /// <summary>The name of a board that only this language has, where several name its layout.</summary>
    public static string NameIn(string language, string layout) =>
        LayoutText.NameIn(WordLanguage.All.Single(l => l.Prefix == language), layout);

    public static GridData Read(string name) => LayoutText.Read(File.ReadAllText(Path.Combine(Folder, name)));

    public static void Write(IReadOnlyCollection<Board> boards)
    {
        if (Directory.Exists(Folder))
            Directory.Delete(Folder, recursive: true);
        Directory.CreateDirectory(Folder);
        File.WriteAllText(Solutions, "");
        Replace(boards);
    }

    /// <summary>Writes these boards and leaves all others as they are.</summary>
    public static void Replace(IReadOnlyCollection<Board> boards)
    {
        var solutions = new SortedDictionary<string, string>(
            File.ReadLines(Solutions).Select(line => line.Split('\t')).ToDictionary(line => line[0], line => line[1]), StringComparer.Ordinal);
        foreach (var board in boards)
        {
            File.WriteAllText(Path.Combine(Folder, board.Name), LayoutText.WritePacked(board.ToDeal()));
            if (board.Solution.Count > 0)
                solutions[board.Name] = string.Join(' ', board.SolutionWords());
        }

        File.WriteAllText(Solutions, string.Concat(solutions.Select(s => $"{s.Key}\t{s.Value}\n")));
    }
}
