/*
 * Measures dialogs and a long list by stepping the engine by hand, with no renderer. Measure first
 * opens and closes one dialog many times, for time and for memory left behind, and then scrolls a
 * list. All of it shares one host, and the singletons are released only when the caller has
 * enumerated to the end.
 */
using System.Diagnostics;
using Cardwise.Host;
using ZendaFramework;

namespace Cardwise.Bench;

/// <summary>What panels and long lists cost without drawing.</summary>
internal static class UIFigures
{
    private const int Openings = 1000;
    private const int Rows = 10000;

    /// <summary>Frames of the display that the game was made for.</summary>
    private const float Frame = 1f / 90;

    public static IEnumerable<Figure> Measure()
    {
        using var host = new HeadlessHost();
        ResMgr.S.Init();
        // An untimed round, so that compilation and whatever is kept after a first opening do not
        // count as left behind.
        OpenAndClose(host);

        GC.Collect();
        var before = GC.GetTotalMemory(forceFullCollection: true);
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Openings; i++) OpenAndClose(host);
        yield return new("UI: open and close a dialog", watch.Elapsed.TotalMilliseconds / Openings, 2, "ms");
        // Lets work that closing has put off finish before the memory is read again.
        host.Run(1);
        // The heap can also end smaller than it began, which counts as 0.
        yield return new($"UI: left by {Openings} dialogs", Math.Max(0, GC.GetTotalMemory(forceFullCollection: true) - before) / 1024.0, 64, "KB");

        yield return new($"UI: a frame of scrolling {Rows} rows", Scroll(host), 0.2, "ms");
        AllSingletons.ReleaseAllSingletons();
    }

    /// <summary>
    /// Steps frames until the panel reports that it is open, however many that takes, then one more
    /// after closing.
    /// </summary>
    private static void OpenAndClose(HeadlessHost host)
    {
        PublicConfirmDialogPanel.Open("Title", "Words");
        while (UIMgr.S.FindPanel<PublicConfirmDialogPanel>() is not { hasOpen: true }) host.Engine.Frame(Frame);
        UIMgr.S.ClosePanel<PublicConfirmDialogPanel>();
        host.Engine.Frame(Frame);
    }

    /// <summary>
    /// The window is 1500 high and a row 140, so only about eleven of the rows show at a time. At
    /// 60 a frame a new row comes in roughly every second or third frame, and the last position,
    /// 59940, is still far from the end of the list. Building the list is not timed.
    /// </summary>
    private static double Scroll(HeadlessHost host)
    {
        const int frames = 1000;
        var node = Layouts.Library.Create("list", "List: list size=1000,1500\n  Item: paper size=1000,140\n    Name: text at=40,0,800,140\n");
        node.SetParent(host.Root, keepPlace: false);
        var list = node.Get<IUListView>()!;
        list.SetCellRenderAction((cell, index) => cell.Find("Name")!.Get<MyText>()!.Value = $"Row {index}");
        list.SetDataCount(Rows);
        var content = node.Get<ScrollView>()!.Content!;
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < frames; i++)
        {
            content.AnchoredPosition = new(0, i * 60);
            host.Engine.Frame(Frame);
        }
        return watch.Elapsed.TotalMilliseconds / frames;
    }
}
