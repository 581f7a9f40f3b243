/*
 * Measures the whole program from outside: each measurement starts a process through Run, whose
 * printed numbers come back as an array in printing order. The measuring methods are iterators, so
 * no process starts before a caller enumerates them. CreatePlayer makes the save folders that the
 * start and rest runs read, and the caller of it must keep the player until those processes have
 * ended.
 */
using MainGame.Playing;

namespace Cardwise.Bench;

/// <summary>What a player waits for, and what the game takes of the machine.</summary>
public static class AppFigures
{
    /// <summary>Every feature has come by then.</summary>
    public const int Level = 90;

    private const int Times = 5;

    /// <summary>
    /// HomeRun prints milliseconds first and megabytes second, hence the indexes 0 and 1 below.
    /// </summary>
    public static IEnumerable<Figure> MeasureStart()
    {
        using var player = CreatePlayer(Level);
        var starts = Enumerable.Range(0, Times).Select(_ => Run(HomeRun.Argument, player.Folder, $"{true}"));
        yield return new("App: until the home screen answers", starts.Select(start => start[0]).Median(), 2500, "ms");
        yield return new("App: memory until then, without OpenGL", Run(HomeRun.Argument, player.Folder, $"{false}")[1], 220, "MB");
    }

    /// <summary>All at once, as they do little but wait.</summary>
    public static IEnumerable<Figure> MeasureRest()
    {
        (string Name, RestRun.Place Place, int Level, double Bound)[] table =
        [
            ("the home screen", RestRun.Place.Home, Level, 10),
            ("a board", RestRun.Place.Board, Level, 10),
            ("the first lesson", RestRun.Place.Lesson, 0, 10),
            ("minimised", RestRun.Place.Minimised, Level, 1),
        ];
        // One folder for each row, as the four processes run at the same time and must not share a
        // save.
        var players = Array.ConvertAll(table, row => CreatePlayer(row.Level));
        // ToArray starts all tasks at once; a lazy query would run them one after another. Each
        // task blocks its thread until its process ends, which takes over 22 seconds, so
        // LongRunning keeps them from holding up the thread pool.
        var runs = table.Zip(players, (row, player) => Task.Factory.StartNew(
            () => new Figure($"Rest: {row.Name}", Run(RestRun.Argument, player.Folder, $"{row.Place}")[0], row.Bound, "%"),
            TaskCreationOptions.LongRunning)).ToArray();
        foreach (var run in runs) yield return run.Result;
        foreach (var player in players) player.Dispose();
    }

    public static IEnumerable<Figure> MeasureEvening()
    {
        var evening = Run(EveningRun.Argument, "540", "960", "50");
        yield return new("Evening: memory after 50 levels at 540 x 960", evening[0], 300, "MB");
        yield return new("Evening: frames that took over 16 ms to draw", evening[1], 1, "%");
    }

    /// <summary>A save of today, of somebody who has had the lessons of his level.</summary>
    private static PlayedGame CreatePlayer(int level)
    {
        var game = new PlayedGame(new SavedGame(level) { Date = DateTime.UtcNow, Zone = TimeZoneInfo.Local });
        // Closed but not disposed, since the folder is still read by the process that is started
        // next.
        game.Close();
        return game;
    }

    private static double[] Run(params string[] arguments) => OwnProcess.Run(arguments, ("SDL_VIDEO_DRIVER", OwnProcess.VideoDriver));
}
