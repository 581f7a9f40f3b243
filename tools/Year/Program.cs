using System.Diagnostics;

namespace MainGame.Playing;

internal static class Program
{
    private const int DaysBetweenLines = 10;

    private const string Usage = """
        year [--seed 1] [--skip DAYS]
        Plays 1,000 English, 200 Spanish and 200 Portuguese levels from an empty data folder through the 365 days of a year, and ends
        with 1 at the first fault. The same seed plays the same year, as far as the game's other threads keep their pace.
        --skip begins so many days later, with a save that has come as far in English.
        """;

    private static int Main(string[] args)
    {
        var (seed, skipped) = (1, 0);
        foreach (var option in args.Chunk(2))
        {
            if (option is ["--seed", var number] && int.TryParse(number, out seed)) continue;
            if (option is ["--skip", var days] && int.TryParse(days, out skipped) && skipped is >= 0 and < YearPlan.DaysOfYear) continue;
            Console.Error.WriteLine(Usage);
            return 2;
        }

        var watch = Stopwatch.StartNew();
        var year = new Year(YearPlan.Whole(seed).Skip(skipped));
        try
        {
            year.Play(day =>
            {
                if (day % DaysBetweenLines == 0) Console.WriteLine($"Day {day}, {watch.Elapsed.TotalSeconds:0} s: {year.Won}; killed {year.Kills.Total} times");
            });
            Console.WriteLine($"{year.Report}\nThe year passed in {watch.Elapsed.TotalSeconds:0} s.");
            return 0;
        }
        catch (PlayException problem)
        {
            Console.WriteLine($"{year.Report}\nFAILED {problem.Message}\nAgain: year --seed {seed} --skip {skipped}");
            return 1;
        }
    }
}
