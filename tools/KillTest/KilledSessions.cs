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
    private static readonly TimeSpan LongestSession = TimeSpan.FromSeconds(1.5);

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
                var seen = PlayAndKill(folder, random.NextDouble() * LongestSession);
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
    private static int PlayAndKill(string folder, TimeSpan after)
    {
        var program = typeof(KilledSessions).Assembly.Location;
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "play", folder]) { RedirectStandardOutput = true })!;
        var output = game.StandardOutput.ReadToEndAsync();
        Thread.Sleep(after);
        game.Kill();
        var lines = output.Result.Split('\n')[..^1];
        return lines.Select(line => int.TryParse(line, CultureInfo.InvariantCulture, out var step) ? step : 0).LastOrDefault(step => step > 0);
    }
}
