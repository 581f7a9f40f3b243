using System.Diagnostics;
using System.Globalization;
using Cardwise.Host;
using MainGame;

namespace Cardwise.KillTest;

/// <summary>
/// Plays one save on and on, in a process of its own that is killed at a random moment. After each time every record has to
/// load, and what the player saw last has to be there.
/// </summary>
public static class KilledSessions
{
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(0.5);

    /// <summary>The steps that were seen in all sessions, and one line for each session that left a fault.</summary>
    public static (int Steps, List<string> Faults) Run(int times, Random random)
    {
        var folder = Directory.CreateTempSubdirectory("cardwise-kill-").FullName;
        var steps = 0;
        var faults = new List<string>();
        try
        {
            for (var session = 1; session <= times; session++)
            {
                var seen = PlayAndKill(folder, whileStarting: session % 4 == 0, random.NextDouble() * LongestWait);
                if (FindFault(folder, seen) is { } fault) faults.Add($"session {session}: {fault}");
                steps = Math.Max(steps, seen);
            }
            return (steps, faults);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static string? FindFault(string folder, int seen)
    {
        using var host = new HeadlessHost(folder);
        var progress = Progress.Load();
        SaveDataMgr.S.ReleaseInstance();
        if (Directory.Exists(Path.Combine(SaveDataMgr.Folder, "damaged"))) return "a record could not be read";
        return progress.Lowest < seen ? $"step {seen} was seen, but the save has {progress}" : null;
    }

    /// <summary>The last step that the player saw.</summary>
    private static int PlayAndKill(string folder, bool whileStarting, TimeSpan after)
    {
        var program = typeof(KilledSessions).Assembly.Location;
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "play", folder]) { RedirectStandardOutput = true })!;
        var seen = whileStarting ? 0 : ReadUntilFirstStep(game.StandardOutput);
        Thread.Sleep(after);
        game.Kill();
        // The last line may be half a number.
        var lines = game.StandardOutput.ReadToEnd().Split('\n')[..^1];
        return lines.Select(ReadStep).Append(seen).Max();
    }

    private static int ReadUntilFirstStep(StreamReader output)
    {
        while (output.ReadLine() is { } line)
            if (ReadStep(line) is > 0 and var step) return step;
        return 0;
    }

    /// <summary>0 for a line of the log.</summary>
    private static int ReadStep(string line) => int.TryParse(line, CultureInfo.InvariantCulture, out var step) ? step : 0;
}
