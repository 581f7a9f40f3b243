/*
 * Splits the wanted taps into games with rising seeds, plays them one after the other and reports
 * on each. A failed game is printed with the command that repeats it, and the next one still runs.
 * The exit code is 0 when all passed, 1 when a game failed and 2 when the options could not be
 * read.
 */
using System.Diagnostics;

namespace MainGame.Playing;

internal static class Program
{
    private const int TapsPerGame = 2000;

    private static int Main(string[] args)
    {
        MonkeyOptions options;
        try
        {
            options = MonkeyOptions.Apply(args);
        }
        catch (Exception problem) when (problem is FormatException or ArgumentException)
        {
            Console.Error.WriteLine($"{problem.Message}\n{MonkeyOptions.Usage}");
            return 2;
        }

        var watch = Stopwatch.StartNew();
        var (passed, failures, wins) = (0, 0, 0);
        var screens = new SortedSet<string>();
        // 5000 taps from seed 1 make games of 2000, 2000 and 1000 taps with seeds 1, 2 and 3.
        for (var (seed, left) = (options.Seed, options.Taps); left > 0; seed++, left -= TapsPerGame)
        {
            var taps = Math.Min(left, TapsPerGame);
            var monkey = new Monkey(seed, options.Level, options.Language);
            try
            {
                monkey.Play(taps);
                passed += taps;
                Console.WriteLine($"{monkey}: passed; {passed} taps so far");
            }
            catch (PlayException problem)
            {
                failures++;
                // Conditions brings its own leading space when it is not empty.
                Console.WriteLine($"FAILED {problem.Message}\nAgain: monkey --seed {seed} --taps {taps}{options.Conditions}\n");
            }
            wins += monkey.Wins;
            // Must come before the union below, which would leave nothing new to report.
            if (monkey.SeenScreens.Except(screens).ToList() is [_, ..] fresh) Console.WriteLine($"  first seen: {string.Join(", ", fresh)}");
            screens.UnionWith(monkey.SeenScreens);
        }
        Console.WriteLine($"Seen: {string.Join(", ", screens)}");
        Console.WriteLine($"{passed} taps passed, {wins} boards won, {failures} games failed, in {watch.Elapsed.TotalSeconds:0} s.");
        return failures == 0 ? 0 : 1;
    }
}
