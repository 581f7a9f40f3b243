using Cardwise.Host;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Writes the boards into the package and their solutions to the tests.</summary>
static class BoardFiles
{
    static string Boards => PackageFolder.Combine("boards");
    static string Solutions => Path.Combine(PackageFolder.Path, "..", "tests", "Game.Tests", "Boards", "solutions.tsv");

    public static void Write(IReadOnlyCollection<Board> boards)
    {
        if (Directory.Exists(Boards))
            Directory.Delete(Boards, recursive: true);
        Directory.CreateDirectory(Boards);
        foreach (var board in boards)
            File.WriteAllText(Path.Combine(Boards, board.Name), LayoutText.WritePacked(board.ToDeal()));
        var solved = boards.Where(b => b.Solution.Count > 0).OrderBy(b => b.Name, StringComparer.Ordinal);
        Directory.CreateDirectory(Path.GetDirectoryName(Solutions)!);
        File.WriteAllText(Solutions, string.Concat(solved.Select(b => $"{b.Name}\t{string.Join(' ', b.SolutionWords())}\n")));
    }
}
