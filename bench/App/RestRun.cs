using Cardwise.Host;
using MainGame;
using MainGame.Playing;

namespace Cardwise.Bench;

/// <summary>The program in a window without OpenGL, left alone by its player. It runs in a process of its own.</summary>
public static class RestRun
{
    public const string Argument = "--rest-run";

    private static readonly TimeSpan Settling = TimeSpan.FromSeconds(14), Measuring = TimeSpan.FromSeconds(8);

    public enum Place
    {
        Home,
        Board,
        Lesson,
        Minimised,
    }

    /// <summary>Prints the percentage of one processor that all its threads take together.</summary>
    public static void Run(string dataFolder, Place place)
    {
        PrivateFolder.Path = dataFolder;
        using var engine = new Engine();
        GameWindow.Run(engine, new() { UsesGraphicsCard = false, Size = new(720, 1280) }, () =>
        {
            AppLoader.Begin();
            Measure(engine, place).Forget();
        });
    }

    private static async Task Measure(Engine engine, Place place)
    {
        try
        {
            await StartOffers.Decline();
            if (place == Place.Board) GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(AppFigures.Level));
            if (place == Place.Minimised) engine.SetPaused(true);
            await Task.Delay(Settling);
            var before = Environment.CpuUsage.TotalTime;
            await Task.Delay(Measuring);
            OwnProcess.Print(100 * (Environment.CpuUsage.TotalTime - before) / Measuring);
        }
        finally
        {
            engine.Quit();
        }
    }
}
