/*
 * Stores each day's board in a file of its own and lists the days, in their order, in a
 * tab-separated table with one heading row. Reading goes through that table to find the boards.
 * Writing also hands the same boards to the solution files, so that both come from one set of
 * days.
 */
using Cardwise.Host;
using MainGame;

namespace Cardwise.Boards;

/// <summary>The daily boards and their list in the package.</summary>
internal static class DayFiles
{
    private const string Heading = "board\tspecialCards\ttask\ttaskCycle\tweakScore\tmiddlingScore\tbestScore";

    private static string Folder => PackageFolder.Combine("daily");
    private static string List => Path.Combine(Folder, "days.tsv");

    /// <summary>
    /// Lazy: a board's file is opened only when the caller reaches it.
    /// </summary>
    public static IEnumerable<GridData> ReadBoards() =>
        File.ReadLines(List).Skip(1).Select(row => LayoutText.Read(File.ReadAllText(Path.Combine(Folder, row.Split('\t')[0]))));

    public static void Write(List<Day> days)
    {
        Directory.CreateDirectory(Folder);
        foreach (var board in days.Select(day => day.Board))
            File.WriteAllText(Path.Combine(Folder, board.Name), LayoutText.WritePacked(board.ToDeal()));
        File.WriteAllText(List, string.Join('\n', days.Select(Row).Prepend(Heading)) + '\n');
        SolutionFiles.Replace(SolutionFiles.Days, days.Select(day => day.Board));
    }

    /// <summary>
    /// The values must stay in the order of Heading, with the board's file name first, where
    /// ReadBoards looks for it.
    /// </summary>
    private static string Row(Day day) => string.Join(
        '\t', day.Board.Name, string.Join(';', day.SpecialCards), Ids(day.Quests.Task), Ids(day.Quests.Cycle), day.Weak, day.Middling, day.Best);

    private static string Ids(List<Quest> quests) => string.Join(';', quests.Select(quest => quest.Id));
}
