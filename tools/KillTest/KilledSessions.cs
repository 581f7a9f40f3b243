using System.Diagnostics;
using MainGame;
using MainGame.Playing;

namespace Cardwise.KillTest;

/// <summary>
/// Plays one save on and on, in a process of its own that is killed at a random moment. After each time every record has to
/// load, and all have to be of the moment that the player saw last, or of the frame that was under way.
/// </summary>
public static class KilledSessions
{
    private const int MostSteps = 20;
    private const int SessionsBetweenNews = 5;

    /// <summary>About as long as a frame with its save.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromMilliseconds(10);

    private static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(3);

    /// <param name="times">Sessions. Every fourth is killed while the game starts.</param>
    /// <param name="isVeteran">Begins with thousands of results.</param>
    /// <param name="seed">Chooses the moments, and whatever is left to chance in the game.</param>
    /// <param name="tell">Hears now and then how far it is.</param>
    /// <returns>The steps seen in all sessions together. A fault is a <see cref="PlayException"/>.</returns>
    public static int Run(int times, bool isVeteran, int seed, Action<string>? tell = null)
    {
        var folder = Directory.CreateTempSubdirectory("cardwise-kill-").FullName;
        var (random, steps) = (new Random(seed), 0);
        try
        {
            if (isVeteran) PlayedSession.MakeVeteran(folder);
            var saved = Load(folder);
            for (var session = 1; session <= times; session++)
            {
                List<string> told = [PlayedSession.Coming + saved, PlayedSession.Seen];
                using var game = PlayedSession.Start(folder, seed, session);
                told.AddRange(session % 4 == 0
                    ? WatchAndKill(game, 0, random.NextDouble() * LongestStart)
                    : WatchAndKill(game, 1 + random.Next(MostSteps), random.NextDouble() * LongestWait));
                steps += told.Count(line => line == PlayedSession.Seen) - 1;
                saved = Load(folder);
                var possible = told[Math.Max(0, told.LastIndexOf(PlayedSession.Seen) - 1)..];
                if (!possible.Contains(PlayedSession.Coming + saved))
                    throw new PlayException($"Session {session}: {string.Join("; ", possible)}; but the save has {saved}");
                if (session % SessionsBetweenNews == 0 || session == times) tell?.Invoke($"{session} sessions killed over {steps} steps");
            }
            return steps;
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
    private static List<string> WatchAndKill(Process game, int steps, TimeSpan after)
    {
        var lines = new List<string>();
        while (lines.Count(line => line == PlayedSession.Seen) < steps)
            lines.Add(game.StandardOutput.ReadLine() ?? throw new PlayException("The game has ended by itself."));
        Thread.Sleep(after);
        game.Kill();
        // The last line may be half a one.
        lines.AddRange(game.StandardOutput.ReadToEnd().Split('\n')[..^1]);
        return lines.FindAll(line => line == PlayedSession.Seen || line.StartsWith(PlayedSession.Coming, StringComparison.Ordinal));
    }
}
