using System.Diagnostics;
using Cardwise.Host;
using MainGame;
using TableDataConfig;
using ZendaFramework;

namespace Cardwise.Bench;

public static class DataFigures
{
    private const int Frames = 100;

    public static IEnumerable<Figure> Measure()
    {
        using var host = new HeadlessHost();
        I18NMgr.S.Init();
        TableMgr.S.tableCfg.GetDataConfig<En_A>();
        yield return new Figure("records of a new player, first start", MillisecondsOf(Load), 50, "ms");

        FullSave.Fill(SaveDataMgr.S);
        SaveDataMgr.S.ReleaseInstance();
        yield return new Figure("records of a full save", MillisecondsOf(Load), 50, "ms");

        host.Step(Frames);
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        yield return SlowestFrame("frame with a finished level, full save", () => levels.SetData(100, 3, true, true, 1));
        yield return SlowestFrame("frame with a submitted word, full save", () => levels.SetSaveData(levels.GetSaveData()));
        yield return SlowestFrame("frame with spent coins, full save", () => SaveDataMgr.S.GetData<ItemData>().RemoveItem(ItemId.Coin, 1));
        SaveDataMgr.S.ReleaseInstance();

        static void Load() => _ = SaveDataMgr.S;

        Figure SlowestFrame(string name, Action change) =>
            new(name, Enumerable.Range(0, Frames).Max(_ => MillisecondsOf(change + (() => host.Step()))), 4, "ms");
    }

    private static double MillisecondsOf(Action action)
    {
        var time = Stopwatch.StartNew();
        action();
        return time.Elapsed.TotalMilliseconds;
    }
}
