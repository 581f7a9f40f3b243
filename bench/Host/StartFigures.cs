using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Cardwise.Bench;

/// <summary>
/// The whole program, on the X display if there is one and else on none: what it says itself about its start, with a new player
/// each time.
/// </summary>
public static partial class StartFigures
{
    private const int Times = 9;

    public static IEnumerable<Figure> Measure()
    {
        // The first start after a build finds nothing in the system's caches.
        Start();
        var starts = Enumerable.Range(0, Times).Select(_ => Start()).ToArray();
        // The driver of a graphics card takes its memory from the program, too.
        var plain = Start("--no-gpu");
        yield return new("Start: until the first picture", starts.Select(start => start.Picture.Time).Median(), 500, "ms");
        yield return new($"Start: the slowest of {Times}", starts.Max(start => start.Picture.Time), 500, "ms");
        yield return new("Start: until a screen that answers", starts.Select(start => start.Screen.Time).Median(), 2500, "ms");
        yield return new("Start: memory of that screen", starts.Select(start => start.Screen.Memory).Median(), Bound: null, "MB");
        yield return new("Start: the same without OpenGL", plain.Screen.Memory, 200, "MB");
    }

    private static (Milestone Picture, Milestone Screen) Start(params string[] options)
    {
        var data = Directory.CreateTempSubdirectory("cardwise-");
        var program = Path.Combine(AppContext.BaseDirectory, "Cardwise.dll");
        using var running = Process.Start(new ProcessStartInfo("dotnet", [program, "--times", "--data", data.FullName, .. options])
        {
            RedirectStandardError = true,
            Environment = { ["SDL_VIDEO_DRIVER"] = OwnProcess.VideoDriver },
        })!;
        try
        {
            return (Find(running, "first picture"), Find(running, "first screen"));
        }
        finally
        {
            running.Kill();
            running.WaitForExit();
            data.Delete(recursive: true);
        }
    }

    private static Milestone Find(Process running, string point)
    {
        while (running.StandardError.ReadLine() is { } line)
            if (line.Contains($"{point}:", StringComparison.Ordinal) && Numbers().Matches(line) is [var time, .., var memory])
                return new(ToNumber(time), ToNumber(memory));
        return new(double.PositiveInfinity, double.PositiveInfinity);
    }

    private static double ToNumber(Match match) => double.Parse(match.Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"\d+")]
    private static partial Regex Numbers();

    private sealed record Milestone(double Time, double Memory);
}
