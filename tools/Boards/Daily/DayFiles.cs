using Cardwise.Host;
using MainGame;

namespace Cardwise.Boards;

/// <summary>The daily boards and their list in the package, and their solutions beside the test that plays them.</summary>
internal static class DayFiles
{
    private const string Heading = "board\tspecialCards\ttask\ttaskCycle\tweakScore\tmiddlingScore\tbestScore";

    private static string Folder => PackageFolder.Combine("daily");
    private static string List => Path.Combine(Folder, "days.tsv");
    private static string Solutions => Path.Combine(PackageFolder.Path, "..", "tests", "Game.Tests", "Boards", "daily-solutions.tsv");

    public static IEnumerable<GridData> ReadBoards() =>
        File.ReadLines(List).Skip(1).Select(row => LayoutText.Read(File.ReadAllText(Path.Combine(Folder, row.Split('\t')[0]))));

    public static void Write(List<Day> days)
    {
        Directory.CreateDirectory(Folder);
        foreach (var board in days.Select(day => day.Board))
            File.WriteAllText(Path.Combine(Folder, board.Name), LayoutText.WritePacked(board.ToDeal()));
        WriteLines(List, days.Select(Row).Prepend(Heading));
        WriteLines(Solutions, days.Select(day => $"{day.Board.Name}\t{string.Join(' ', day.Board.SolutionWords())}"));
    }

    private static string Row(Day day) => string.Join(
        '\t', day.Board.Name, string.Join(';', day.SpecialCards), Ids(day.Quests.Task), Ids(day.Quests.Cycle), day.Weak, day.Middling, day.Best);

    private static string Ids(List<Quest> quests) => string.Join(';', quests.Select(quest => quest.Id));

    private static void WriteLines(string path, IEnumerable<string> lines) => File.WriteAllText(path, string.Join('\n', lines) + '\n');
}
