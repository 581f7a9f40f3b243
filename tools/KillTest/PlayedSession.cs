using System.Diagnostics;
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.KillTest;

/// <summary>
/// The whole game without a window, played level after level until someone kills it. Whatever the player comes to is told on the
/// console just before it is saved, and after that frame a line says that he has seen it.
/// </summary>
public static class PlayedSession
{
    public const string Coming = "coming: ";
    public const string Seen = "seen";

    /// <summary>Should nobody come to kill the game, it ends on its own.</summary>
    private static readonly TimeSpan Longest = TimeSpan.FromMinutes(5);

    private const int VeteranLevel = 40;
    private const int ManyResults = 3000;

    /// <summary>Makes the save of a player who has won thousands of levels in another language.</summary>
    public static void MakeVeteran(string folder)
    {
        using var game = new PlayedGame(new SavedGame(VeteranLevel) { Prepare = AddResults });
        game.Close();
        new DirectoryInfo(Path.Combine(game.Folder, "cache")).MoveTo(Path.Combine(folder, "cache"));
    }

    /// <summary>In a process of its own, whose output is the caller's to read.</summary>
    public static Process Start(string folder, int seed, int session) => Process.Start(
        new ProcessStartInfo("dotnet", [typeof(PlayedSession).Assembly.Location, "play", folder, $"{seed}", $"{session}"]) { RedirectStandardOutput = true })!;

    /// <summary>Saves as the game on a display does.</summary>
    public static HeadlessHost Open(string folder)
    {
        var host = new HeadlessHost(folder);
        WholeFile.IsShortLived = false;
        return host;
    }

    /// <summary>Each session is an hour later than the last, whenever the test runs: the same seed meets the same events.</summary>
    public static void Run(string folder, int seed, int session)
    {
        using var host = Open(folder);
        new PlayedClock(SavedGame.None.Date.AddHours(session), TimeZoneInfo.Utc).Drive(host.Engine.Clock);
        host.Engine.Random = new Random(seed + session);
        RandomHelper.seed = seed + session;
        var (told, isNew) = ("", false);
        // Before any record is there, and so ahead of what saves them.
        host.Engine.Late.Add(Tell);
        host.FrameEnded += () =>
        {
            if (isNew) Console.WriteLine(Seen);
            isNew = false;
        };
        host.Step();
        AppLoader.Begin();
        var (robot, time) = (new Robot(host), Stopwatch.StartNew());
        while (time.Elapsed < Longest) robot.WinLevel();

        void Tell()
        {
            if (!SaveDataMgr.Exists || Progress.Read() is var now && now == told) return;
            Console.WriteLine(Coming + now);
            (told, isNew) = (now, true);
        }
    }

    private static void AddResults()
    {
        var results = SaveDataMgr.S.GetData<LevelsData>().lanLevelMap[AllLanguage.Portuguese] = [];
        for (var level = 1; level <= ManyResults; level++) results[level] = new() { Level = level, Star = 3, Win = true, maxScore = level };
    }
}
