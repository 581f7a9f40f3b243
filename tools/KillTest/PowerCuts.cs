using System.Diagnostics;
using MainGame.Playing;

namespace Cardwise.KillTest;

/// <summary>
/// Plays one save on and on, on a disk that loses its power at a random moment. A killed game cannot show what that does: the system
/// still writes what it was given. After each cut the game has to find a state that was once there.
/// </summary>
public static class PowerCuts
{
    /// <summary>A file system keeps for up to half a minute what nobody flushes.</summary>
    private static readonly TimeSpan LongestPlay = TimeSpan.FromSeconds(40);

    /// <inheritdoc cref="KilledSessions.Run"/>
    public static void Run(int times, int seed, Action<string> tell)
    {
        using var disk = new LoopDisk();
        var folder = Directory.CreateDirectory(Path.Combine(disk.Folder, "player")).FullName;
        var random = new Random(seed);
        List<string> told = [PlayedSession.Coming + KilledSessions.Load(folder)];
        for (var cut = 1; cut <= times; cut++)
        {
            using var game = PlayedSession.Start(folder, seed, cut);
            WatchAndCut(game, disk, random.NextDouble() * LongestPlay, told);
            var saved = KilledSessions.Load(folder);
            var last = told.LastIndexOf(PlayedSession.Coming + saved);
            if (last < 0) throw new PlayException($"Cut {cut}: the save has {saved}, which the player never saw.");
            tell($"cut {cut}, {told.Count - 1 - last} of {told.Count} states are gone, the save has {saved}");
        }
    }

    private static void WatchAndCut(Process game, LoopDisk disk, TimeSpan after, List<string> told)
    {
        var isFirst = true;
        for (var time = Stopwatch.StartNew(); isFirst || time.Elapsed < after;)
        {
            var line = game.StandardOutput.ReadLine() ?? throw new PlayException("The game has ended by itself.");
            if (!line.StartsWith(PlayedSession.Coming, StringComparison.Ordinal)) continue;
            if (isFirst) time.Restart();
            isFirst = false;
            told.Add(line);
        }
        disk.CutPower();
        game.Kill();
        // What nobody had read yet may be on the disk. The last line may be half a one.
        var unread = game.StandardOutput.ReadToEnd().Split('\n')[..^1];
        told.AddRange(unread.Where(line => line.StartsWith(PlayedSession.Coming, StringComparison.Ordinal)));
        game.WaitForExit();
        disk.Return();
    }
}
