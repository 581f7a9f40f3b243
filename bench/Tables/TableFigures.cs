/*
 * Measures what the game's data tables cost: the time to build one and then all, the memory they
 * hold, and the bytes that look-ups leave behind. The order matters, since the memory figure is
 * the growth since a collection made before the first table was built.
 */
using System.Diagnostics;
using TableDataConfig;
using ZendaFramework;

namespace Cardwise.Bench;

public static class TableFigures
{
    public static IEnumerable<Figure> Measure()
    {
        // The game has read its settings before it reads a table.
        _ = AppConfig.S;
        var before = GC.GetTotalMemory(forceFullCollection: true);

        var time = Stopwatch.StartNew();
        var levels = new En_A();
        yield return new Figure("En_A from nothing", time.Elapsed.TotalMilliseconds, 30, "ms");

        time.Restart();
        var tables = TableTypes().Select(Activator.CreateInstance).ToList();
        yield return new Figure("all tables", time.Elapsed.TotalMilliseconds, 150, "ms");
        yield return new Figure("all tables in memory", (GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6, 60, "MB");

        var letters = tables.OfType<WordScoreConfig_EN>().Single();
        yield return new Figure("garbage of look-ups by number", GarbageOf(() => levels.Get(3500)), 0, "bytes");
        yield return new Figure("garbage of look-ups by text", GarbageOf(() => letters.CheckAndGet("QU", out _)), 0, "bytes");
        GC.KeepAlive(tables);
    }

    /// <summary>
    /// Finds tables by their shape: any concrete type beside TableCfg with a public data property.
    /// Each needs a constructor without parameters, as Activator calls it.
    /// </summary>
    private static IEnumerable<Type> TableTypes() =>
        typeof(TableCfg).Assembly.GetTypes().Where(type => !type.IsAbstract && type.GetProperty("data") != null);

    /// <summary>
    /// The first call is not counted, so what is set up once does not show; the result is the sum
    /// over a thousand calls.
    /// </summary>
    private static long GarbageOf(Action lookUp)
    {
        lookUp();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++) lookUp();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
