using System.Diagnostics;
using System.Globalization;
using Cardwise.Host;
using MainGame;

namespace Cardwise.KillTest;

/// <summary>
/// Plays one save on and on, in a process of its own that is killed at a random moment. After each time every record has to
/// load, all have to be of the same moment, and what the player saw last has to be there.
/// </summary>
public static class KilledSessions
{
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(0.5);

    /// <param name="times">Sessions.</param>
    /// <param name="isVeteran">His results are written beside the game, so being behind is told and is no fault.</param>
    /// <param name="random">Chooses the moments.</param>
    public static Outcome Run(int times, bool isVeteran, Random random)
    {
        var folder = Directory.CreateTempSubdirectory("cardwise-kill-").FullName;
        var (steps, mostBehind) = (0, 0);
        var faults = new List<string>();
        try
        {
            if (isVeteran) PlayedSession.MakeVeteran(folder);
            for (var session = 1; session <= times; session++)
            {
                var seen = PlayAndKill(folder, isPaced: isVeteran, whileStarting: session % 4 == 0, random.NextDouble() * LongestWait);
                var progress = Load(folder);
                if (progress == null) faults.Add($"session {session}: a record could not be read");
                else if (!progress.IsWhole || (progress.Player < seen && !isVeteran))
                    faults.Add($"session {session}: step {seen} was seen, but the save has {progress}");
                mostBehind = Math.Max(mostBehind, seen - progress?.Player ?? 0);
                steps = Math.Max(steps, seen);
            }
            return new(steps, mostBehind, faults);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Null where a record was damaged.</summary>
    private static Progress? Load(string folder)
    {
        using var host = new HeadlessHost(folder);
        var progress = Progress.Load();
        SaveDataMgr.S.ReleaseInstance();
        return Directory.Exists(Path.Combine(SaveDataMgr.Folder, "damaged")) ? null : progress;
    }

    /// <summary>The last step that the player saw.</summary>
    private static int PlayAndKill(string folder, bool isPaced, bool whileStarting, TimeSpan after)
    {
        var program = typeof(KilledSessions).Assembly.Location;
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "play", folder, $"{isPaced}"]) { RedirectStandardOutput = true })!;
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

    /// <param name="Steps">Seen in all sessions together.</param>
    /// <param name="MostBehind">The most steps that were seen and not saved.</param>
    /// <param name="Faults">One line for each session that left one.</param>
    public sealed record Outcome(int Steps, int MostBehind, List<string> Faults);
}
