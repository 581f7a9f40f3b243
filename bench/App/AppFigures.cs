using System.Diagnostics;
using System.Globalization;

namespace Cardwise.Bench;

/// <summary>What a player waits for, and what the game takes of the machine, on a display that is not there.</summary>
public static class AppFigures
{
    private const int Times = 5;

    public static IEnumerable<Figure> Measure()
    {
        var data = Directory.CreateTempSubdirectory("cardwise-");
        HomeRun.Prepare(data.FullName);
        var runs = Enumerable.Range(0, Times).Select(_ => Run(data.FullName)).ToList();
        data.Delete(recursive: true);
        yield return new("App: until the home screen answers", runs.Min(run => run[0]), 2500, "ms");
        yield return new("App: memory until then", runs.Max(run => run[1]), 250, "MB");
    }

    private static double[] Run(string data)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(AppFigures).Assembly.Location, HomeRun.Argument, data])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen" },
        };
        using var running = Process.Start(start)!;
        running.ErrorDataReceived += static (_, _) => { };
        running.BeginErrorReadLine();
        var answer = running.StandardOutput.ReadToEnd().Split(' ');
        return Array.ConvertAll(answer, text => double.Parse(text, CultureInfo.InvariantCulture));
    }
}
