/*
 * Gathers the distinct layout names of six level tables once, when the class is first used. Each
 * name must then have a file under the boards folder, and each key of the magic gift table must be
 * among the names.
 */
using Cardwise.Host;

namespace TableDataConfig.Tests;

/// <summary>Levels, boards and gifts know each other by the name of the board's layout.</summary>
public class BoardTests
{
    private static readonly string[] Layouts =
    [
        .. Names(new En_A()).Concat(Names(new En_B())).Concat(Names(new En_C())).Concat(Names(new En_D()))
            .Concat(Names(new Es_A())).Concat(Names(new Pt_A())).Distinct(),
    ];

    /// <summary>
    /// Except leaves the names that have no file, so a failure lists them. Files count at any
    /// depth, by name without extension.
    /// </summary>
    [Fact]
    public void Every_level_has_its_board() => Assert.Empty(
        Layouts.Except(Directory.GetFiles(PackageFolder.Combine("boards"), "*", SearchOption.AllDirectories).Select(Path.GetFileNameWithoutExtension)));

    [Fact]
    public void Magic_gifts_are_on_boards_that_are_played() =>
        Assert.Empty(new MagicGIftDataConfig().data.Keys.Except(Layouts));

    private static IEnumerable<string> Names<TRow>(LevelTable<TRow> levels) where TRow : LevelRow =>
        levels.data.Values.Select(row => row.levelConfigName);
}
