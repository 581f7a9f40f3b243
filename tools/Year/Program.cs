using System.Diagnostics;

namespace MainGame.Playing;

internal static class Program
{
    private const int DaysBetweenLines = 10;

    private const string Usage = """
        year [--seed 1]
        Plays 1,000 English, 200 Spanish and 200 Portuguese levels from an empty data folder through the 365 days of a year, and ends
        with 1 at the first fault. The same seed plays the same year, as far as the game's other threads keep their pace.
        """;

    private static int Main(string[] args)
    {
        var seed = 1;
        if (args.Length > 0 && !(args is ["--seed", var number] && int.TryParse(number, out seed)))
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        var watch = Stopwatch.StartNew();
        var year = new Year(YearPlan.Whole(seed));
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
            Console.WriteLine($"{year.Report}\nFAILED {problem.Message}\nAgain: year --seed {seed}");
            return 1;
        }
    }
}
