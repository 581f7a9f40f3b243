using System.Diagnostics;

namespace Cardwise.KillTest;

/// <summary>
/// Plays one save on and on, on a disk that loses its power at a random moment. A killed game cannot show what that does: the system
/// still writes what it was given. After each cut the game has to find a state that was once there.
/// </summary>
public static class PowerCuts
{
    /// <summary>A file system keeps for up to half a minute what nobody flushes.</summary>
    private static readonly TimeSpan LongestPlay = TimeSpan.FromSeconds(40);

    public static KilledSessions.Outcome Run(int times, Random random)
    {
        using var disk = new LoopDisk();
        var folder = Path.Combine(disk.Folder, "player");
        var (steps, faults) = (0, new List<string>());
        List<string> told = [];
        for (var cut = 1; cut <= times; cut++)
        {
            if (told.Count == 0) told.Add(PlayedSession.Coming + KilledSessions.Load(Directory.CreateDirectory(folder).FullName));
            steps -= told.Count;
            PlayAndCut(disk, folder, random.NextDouble() * LongestPlay, told);
            steps += told.Count;
            var saved = KilledSessions.Load(folder);
            var last = told.LastIndexOf(PlayedSession.Coming + saved);
            Console.WriteLine($"cut {cut}: {told.Count - 1 - last} of {told.Count} states are gone, the save has {saved}");
            if (last >= 0) continue;
            faults.Add($"cut {cut}: the save has {saved}");
            // What follows would tell of this cut, and not of the next one.
            Directory.Delete(folder, recursive: true);
            told.Clear();
        }
        return new(steps, faults);
    }

    private static void PlayAndCut(LoopDisk disk, string folder, TimeSpan after, List<string> told)
    {
        using var game = PlayedSession.Start(folder);
        var isFirst = true;
        for (var time = Stopwatch.StartNew(); isFirst || time.Elapsed < after;)
        {
            var line = game.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The game has ended by itself.");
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
