using Cardwise.Host;
using MainGame;

namespace Cardwise.KillTest;

/// <summary>
/// Plays one save on and on, in a process of its own that is killed at a random moment. After each time every record has to
/// load, and all have to be of the moment that the player saw last, or of the frame that was under way.
/// </summary>
public static class KilledSessions
{
    private const int MostSteps = 20;

    /// <summary>About as long as a frame with its save.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromMilliseconds(10);

    private static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(3);

    /// <param name="times">Sessions. Every fourth is killed while the game starts.</param>
    /// <param name="isVeteran">Begins with thousands of results.</param>
    /// <param name="random">Chooses the moments.</param>
    public static Outcome Run(int times, bool isVeteran, Random random)
    {
        var folder = Directory.CreateTempSubdirectory("cardwise-kill-").FullName;
        var steps = 0;
        var faults = new List<string>();
        try
        {
            if (isVeteran) PlayedSession.MakeVeteran(folder);
            var saved = Load(folder);
            for (var session = 1; session <= times; session++)
            {
                List<string> told = [PlayedSession.Coming + saved, PlayedSession.Seen];
                told.AddRange(session % 4 == 0
                    ? PlayAndKill(folder, 0, random.NextDouble() * LongestStart)
                    : PlayAndKill(folder, 1 + random.Next(MostSteps), random.NextDouble() * LongestWait));
                steps += told.Count(line => line == PlayedSession.Seen) - 1;
                saved = Load(folder);
                var possible = told[Math.Max(0, told.LastIndexOf(PlayedSession.Seen) - 1)..];
                if (!possible.Contains(PlayedSession.Coming + saved)) faults.Add($"session {session}: {string.Join("; ", possible)}; but the save has {saved}");
            }
            return new(steps, faults);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>What the save in a folder has come to, as the next start finds it.</summary>
    public static string Load(string folder)
    {
        using var host = PlayedSession.Open(folder);
        var progress = Progress.Read();
        SaveDataMgr.S.ReleaseInstance();
        return Directory.Exists(SaveDataMgr.DamagedFolder) ? "a record that cannot be read" : progress;
    }

    /// <summary>What a session has told until its end.</summary>
    /// <param name="steps">The player sees so many things happen first.</param>
    private static List<string> PlayAndKill(string folder, int steps, TimeSpan after)
    {
        using var game = PlayedSession.Start(folder);
        var lines = new List<string>();
        while (lines.Count(line => line == PlayedSession.Seen) < steps)
            lines.Add(game.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The game has ended by itself."));
        Thread.Sleep(after);
        game.Kill();
        // The last line may be half a one.
        lines.AddRange(game.StandardOutput.ReadToEnd().Split('\n')[..^1]);
        return lines.FindAll(line => line == PlayedSession.Seen || line.StartsWith(PlayedSession.Coming, StringComparison.Ordinal));
    }

    /// <param name="Steps">Seen in all sessions together.</param>
    /// <param name="Faults">One line for each session that left one.</param>
    public sealed record Outcome(int Steps, List<string> Faults);
}
