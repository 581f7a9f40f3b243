using System.Diagnostics;

namespace Cardwise.Bench;

/// <summary>The whole program, from its start until it has drawn and closed again, on a display that is not there.</summary>
public static class StartFigures
{
    private const int Times = 5;

    public static IEnumerable<Figure> Measure()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "Cardwise.dll");
        var data = Directory.CreateTempSubdirectory("cardwise-");
        var best = Enumerable.Range(0, Times).Min(_ => MillisecondsToRun(program, data.FullName));
        data.Delete(recursive: true);
        yield return new("Start: until the first frame is drawn", best, 500, "ms");
    }

    private static double MillisecondsToRun(string program, string data)
    {
        var start = new ProcessStartInfo("dotnet", [program, "--frames", "2", "--data", data])
        {
            RedirectStandardError = true,
            Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen" },
        };
        var clock = Stopwatch.StartNew();
        using var running = Process.Start(start)!;
        running.StandardError.ReadToEnd();
        running.WaitForExit();
        return running.ExitCode == 0 ? clock.Elapsed.TotalMilliseconds : double.PositiveInfinity;
    }
}
