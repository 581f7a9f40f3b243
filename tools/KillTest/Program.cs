/*
 * Runs in one of two roles, told apart by the arguments. With "play" and three values it plays a
 * single session in the given folder and ends with 0. Otherwise it drives the test: it reads the
 * way, the count and the seed, then hands each way in turn to PowerCuts or KilledSessions. It ends
 * with 0 when every way passed, 1 at the first failure and 2 for arguments it can't read.
 */
using System.ComponentModel;
using System.Diagnostics;
using Cardwise.Host;
using MainGame.Playing;

namespace Cardwise.KillTest;

internal static class Program
{
    private const string Usage = """
        KillTest [new|veteran|power] [--times 100] [--seed 1]
        Plays in a process that is killed again and again, as a new player and then as a veteran, and ends with 1 as soon as the save
        is not what the player saw last. "power" cuts the power of the disk instead, 10 times if not told otherwise, and needs root
        and xfsprogs.
        The same seed plays the same games and kills them at the same steps, as far as threads and disk keep their pace. What was just
        being written then remains chance, so a rare fault may take several runs to come again.
        """;

    private static int Main(string[] args)
    {
        // Subscribed before the roles part, so both send warnings and errors to the error stream.
        // Standard output stays free for the lines that PowerCuts reads from a played session.
        HostLog.Written += static (level, text) =>
        {
            if (level != HostLogLevel.Info) Console.Error.WriteLine(text);
        };
        if (args is ["play", var folder, var chance, var session])
        {
            PlayedSession.Run(folder, int.Parse(chance), int.Parse(session));
            return 0;
        }

        // Its length is also the number of arguments to skip before the options; empty stands for
        // new and then veteran.
        string[] ways = args is ["new" or "veteran" or "power", ..] ? [args[0]] : [];
        var (times, seed) = (ways is ["power"] ? 10 : 100, 1);
        // An option without its value comes as a chunk of one, matches neither pattern and ends in
        // the usage text.
        foreach (var option in args.Skip(ways.Length).Chunk(2))
        {
            if (option is ["--times", var number] && int.TryParse(number, out times) && times > 0) continue;
            if (option is ["--seed", var start] && int.TryParse(start, out seed)) continue;
            Console.Error.WriteLine(Usage);
            return 2;
        }

        var watch = Stopwatch.StartNew();
        foreach (var way in ways is [] ? ["new", "veteran"] : ways)
        {
            try
            {
                if (way == "power") PowerCuts.Run(times, seed, Tell);
                else KilledSessions.Run(times, way == "veteran", seed, Tell);
            }
            catch (Exception problem) when (problem is PlayException or Win32Exception)
            {
                Console.WriteLine($"FAILED {problem.Message}\nAgain: KillTest {way} --times {times} --seed {seed}");
                return 1;
            }

            void Tell(string progress) => Console.WriteLine($"{way}, {watch.Elapsed.TotalSeconds:0} s: {progress}");
        }
        Console.WriteLine($"Every save was whole, in {watch.Elapsed.TotalSeconds:0} s.");
        return 0;
    }
}
