namespace Cardwise.Bench;

/// <summary>What a player waits for, and what the game takes of the machine, on a display that is not there.</summary>
public static class AppFigures
{
    private const int Times = 5;

    public static IEnumerable<Figure> Measure()
    {
        var data = Directory.CreateTempSubdirectory("cardwise-");
        HomeRun.Prepare(data.FullName);
        yield return new("App: until the home screen answers", Enumerable.Range(0, Times).Select(_ => Run(data.FullName, usesCard: true)[0]).Median(), 2500, "ms");
        yield return new("App: memory until then", Run(data.FullName, usesCard: false)[1], 250, "MB");
        data.Delete(recursive: true);
    }

    /// <remarks>Without the second setting the window brings in a graphics card made of software, which takes more than the game.</remarks>
    private static double[] Run(string data, bool usesCard) => OwnProcess.Run(
        [HomeRun.Argument, data, $"{usesCard}"], ("SDL_VIDEO_DRIVER", "offscreen"), ("SDL_FRAMEBUFFER_ACCELERATION", usesCard ? "1" : "0"));
}
