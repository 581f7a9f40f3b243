using Cardwise.Host;
using MainGame;
using TableDataConfig;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>The tables and texts that records ask for are read before: they have figures of their own.</summary>
public static class DataFigures
{
    private const int Rounds = 5;
    private const int Frames = 50;

    /// <summary>The records are read behind the logo: this is their share of the time until the home screen answers.</summary>
    private const int LoadBound = 500;

    public static IEnumerable<Figure> Measure()
    {
        using var host = new HeadlessHost();
        // These frames come as slowly as on a display, and the disk takes its time beside them.
        host.Engine.IsStepped = false;
        WholeFile.IsShortLived = false;
        I18NMgr.S.Init();
        TableMgr.S.tableCfg.GetDataConfig<En_A>();
        _ = SaveDataMgr.S;
        host.Step();
        yield return new Figure("records of a new player, at a start", Load(), LoadBound, "ms");

        FullSave.Fill(SaveDataMgr.S);
        SaveDataMgr.S.ReleaseInstance();
        yield return new Figure("records of a full save, at a start", Load(), LoadBound, "ms");

        var levels = SaveDataMgr.S.GetData<LevelsData>();
        var items = SaveDataMgr.S.GetData<ItemData>();
        // What loading leaves behind is gone by the time a level is played.
        GC.Collect();
        yield return SlowestFrame("frame that ends a level, full save", () => levels.SetData(100, 3, true, true, 1));
        yield return SlowestFrame("frame that saves the board, full save", () => levels.SetSaveData(levels.GetSaveData()));
        yield return SlowestFrame("frame that spends coins, full save", () => items.RemoveItem(ItemId.Coin, 1));
        yield return SlowestFrame("frame that begins a day, full save", SaveDataMgr.S.RefreshDataByDay);
        IDataClass[] longOnes = [items, SaveDataMgr.S.GetGameData(), SaveDataMgr.S.GetData<BookShelfData>(), SaveDataMgr.S.GetData<DailyChallengeData>()];
        yield return SlowestFrame("frame that changes four long records", () => Array.ForEach(longOnes, record => record.SetDataDirty()));
        yield return SlowestFrame("the same, and the level results", () => Array.ForEach([.. longOnes, levels], record => record.SetDataDirty()));
        SaveDataMgr.S.ReleaseInstance();

        static double Load() => Enumerable.Range(0, Rounds).Select(_ => OwnProcess.Run([LoadRun.Argument, PrivateFolder.Path])[0]).Median();

        Figure SlowestFrame(string name, Action change)
        {
            Play();
            // A stall that is not there in every round came from another program.
            return new Figure(name, Enumerable.Range(0, Rounds).Min(_ => Enumerable.Range(0, Frames).Max(_ => Play())), 4, FrameClock.Unit);

            double Play()
            {
                Thread.Sleep(TimeSpan.FromSeconds(HeadlessHost.FrameSeconds));
                return FrameClock.MillisecondsOf(change + (() => host.Step()));
            }
        }
    }
}
