using System.Diagnostics;
using Cardwise.Host;
using MainGame;

namespace Cardwise.Bench;

public static class DataFigures
{
    public static IEnumerable<Figure> Measure()
    {
        using var host = new HeadlessHost();
        yield return new Figure("all records of a new player", MillisecondsOf(Load), 50, "ms");
        FullSave.Fill(SaveDataMgr.S);
        host.Step();
        foreach (var file in new DirectoryInfo(SaveDataMgr.Folder).GetFiles().OrderByDescending(f => f.Length).Take(5)) Console.WriteLine($"{file.Name} {file.Length}");
        for (int i = 0; i < 5; i++) {
        SaveDataMgr.S.ReleaseInstance();
        yield return new Figure("all records of a full save", MillisecondsOf(Load), 50, "ms");
        }

        var levels = SaveDataMgr.S.GetData<LevelsData>();
        for (int i = 0; i < 5; i++)
        yield return new Figure("frame that ends a level", MillisecondsOf(() =>
        {
            levels.SetData(100, 3, true, true, 1);
            host.Step();
        }), 4, "ms");
        for (int i = 0; i < 5; i++)
        yield return new Figure("frame that spends coins", MillisecondsOf(() =>
        {
            SaveDataMgr.S.GetData<ItemData>().RemoveItem(1001, 1);
            host.Step();
        }), 4, "ms");
        SaveDataMgr.S.ReleaseInstance();

        static void Load() => _ = SaveDataMgr.S;
    }

    private static double MillisecondsOf(Action action)
    {
        var time = Stopwatch.StartNew();
        action();
        return time.Elapsed.TotalMilliseconds;
    }
}
