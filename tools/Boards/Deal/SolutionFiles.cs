using Cardwise.Host;

namespace Cardwise.Boards;

/// <summary>The words that clear each board, beside the tests that play them. <see cref="Replay"/> tells how to read them.</summary>
public static class SolutionFiles
{
    internal const string Levels = "solutions.tsv";
    internal const string Days = "daily-solutions.tsv";

    /// <summary>The solutions of all boards by their names, as they were when the program was built.</summary>
    public static IReadOnlyDictionary<string, string[]> ByBoard { get; } = new[] { Levels, Days }
        .SelectMany(file => Read(Path.Combine(AppContext.BaseDirectory, "Solutions", file))).ToDictionary(line => line.Key, line => line.Value.Split(' '));

    /// <summary>Writes the solutions of these boards and leaves all others as they are.</summary>
    internal static void Replace(string file, IEnumerable<Board> boards)
    {
        var path = PathOf(file);
        var solutions = new SortedDictionary<string, string>(Read(path), StringComparer.Ordinal);
        foreach (var board in boards.Where(board => board.Solution.Count > 0))
            solutions[board.Name] = string.Join(' ', board.SolutionWords());
        File.WriteAllText(path, string.Concat(solutions.Select(line => $"{line.Key}\t{line.Value}\n")));
    }

    /// <summary>The solutions of the levels' boards as they are now.</summary>
    public static Dictionary<string, string> ReadLevels() => Read(PathOf(Levels));

    private static string PathOf(string file) => Path.Combine(PackageFolder.Path, "..", "tests", "Game.Tests", "Boards", file);

    private static Dictionary<string, string> Read(string path) =>
        File.ReadLines(path).Select(line => line.Split('\t')).ToDictionary(line => line[0], line => line[1]);
}
