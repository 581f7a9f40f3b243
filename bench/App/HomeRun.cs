using System.Diagnostics;
using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>The program as a player starts it, until the home screen answers. It runs in a process of its own.</summary>
public static class HomeRun
{
    public const string Argument = "--home-run";

    /// <summary>Prints the milliseconds since the process began and the memory that it took at most, in megabytes.</summary>
    /// <param name="usesCard">Without the graphics card all pictures are in the program's own memory, and nothing else is.</param>
    public static void Run(string dataFolder, bool usesCard)
    {
        StringsFile.Prepare();
        PrivateFolder.Path = dataFolder;
        using var engine = new Engine();
        Settings.Prepare();
        engine.Hub.Add(() =>
        {
            if (engine.IsQuitting || UIMgr.S.FindPanel<LogoPanel>() != null || UIMgr.S.FindPanel<HomePanel>() is not { noTouch: false }) return;
            var process = Process.GetCurrentProcess();
            OwnProcess.Print((DateTime.Now - process.StartTime).TotalMilliseconds, process.PeakWorkingSet64 / 1e6);
            engine.Quit();
        });
        GameWindow.Run(engine, new() { Title = "Cardwise", UsesGraphicsCard = usesCard }, AppLoader.Begin);
    }
}
