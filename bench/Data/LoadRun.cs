using Cardwise.Host;
using MainGame;
using TableDataConfig;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>The records are read once in the life of a program, by code that has not run before: so in a process of their own.</summary>
public static class LoadRun
{
    public const string Argument = "--load-run";

    /// <summary>Prints the milliseconds. What the game does behind its logo before it asks for the records is done here, too.</summary>
    public static void Run(string dataFolder)
    {
        using var host = new HeadlessHost(dataFolder);
        I18NMgr.S.Init();
        TableMgr.S.tableCfg.GetDataConfig<En_A>();
        SaveDataMgr.Prepare();
        Thread.Sleep(TimeSpan.FromSeconds(0.2));
        OwnProcess.Print(Timing.MillisecondsOf(() => _ = SaveDataMgr.S));
    }
}
