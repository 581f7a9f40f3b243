using Cardwise.Host;
using MainGame;

namespace Cardwise.Boards;

/// <summary>The boards in the package, and their solutions beside the test that plays them.</summary>
internal static class BoardFiles
{
    private static string Folder => PackageFolder.Combine("boards");
    private static string Solutions => Path.Combine(PackageFolder.Path, "..", "tests", "Game.Tests", "Boards", "solutions.tsv");

    public static GridData Read(string name) => LayoutText.Read(File.ReadAllText(Path.Combine(Folder, name)));

    public static void Write(IReadOnlyCollection<Board> boards)
    {
        if (Directory.Exists(Folder))
            Directory.Delete(Folder, recursive: true);
        Directory.CreateDirectory(Folder);
        foreach (var board in boards)
            File.WriteAllText(Path.Combine(Folder, board.Name), LayoutText.WritePacked(board.ToDeal()));
        var solved = boards.Where(b => b.Solution.Count > 0).OrderBy(b => b.Name, StringComparer.Ordinal);
        File.WriteAllText(Solutions, string.Concat(solved.Select(b => $"{b.Name}\t{string.Join(' ', b.SolutionWords())}\n")));
    }
}
