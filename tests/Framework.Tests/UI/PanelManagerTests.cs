/*
 * Tests the life of a panel in the manager: loading, opening, its place in the order, covering,
 * keeping for reuse, and cleaning up. The tests call UIMgr, step frames so that queued work is
 * done, then compare NotingPanel.Notes, a static record of hooks in the order they ran, with the
 * sort indices of the active panels. Indices reads those from the manager's list. LateGraphic and
 * LateLand give one test a picture whose painting it can hold back.
 */
using System.Numerics;
using Cardwise.Host;
using SkiaSharp;
using Xunit;

namespace ZendaFramework.Tests;

public sealed class PanelManagerTests : PanelTest
{
    [Fact]
    public void A_first_opening_loads_then_calls_back_then_opens_with_the_latest_arguments()
    {
        Assert.Null(UIMgr.S.OpenPanel<APanel>(_ => NotingPanel.Notes.Add("first"), 1));
        // A second request during the load joins the first: both callbacks run, but the panel
        // opens once, with the last argument, 2.
        Assert.Null(UIMgr.S.OpenPanel<APanel>(_ => NotingPanel.Notes.Add("second"), 2));
        Frames(LoadTime);

        Assert.Equal(["A init", "first", "second", "A open 2"], NotingPanel.Notes);
        var open = UIMgr.S.FindPanel<APanel>()!;
        // An open panel is handed back at once. Neither the callback nor the open hook runs, so
        // the notes stay at four.
        Assert.Same(open, UIMgr.S.OpenPanel<APanel>(_ => NotingPanel.Notes.Add("too late"), 3));
        Frames(LoadTime);
        Assert.Equal(4, NotingPanel.Notes.Count);
    }

    [Fact]
    public void Panels_take_blocks_of_orders_and_the_newest_gives_its_place_back()
    {
        var a = Open<APanel>();
        var b = Open<BPanel>();
        // Each panel gets a block of 20 canvas orders: 0 to 20, then 20 to 40. Sort indices are
        // another scale and go up by 10 from 20.
        Assert.Equal((0, 20, 20, 40), (a.sortingOrder, a.maxSortingOrder, b.sortingOrder, b.maxSortingOrder));
        Assert.Equal([20, 30], Indices());

        UIMgr.S.ClosePanel<BPanel>();
        Open<CPanel>();
        Assert.Equal([20, 30], Indices());

        UIMgr.S.ClosePanel<APanel>();
        Open<BPanel>();
        // BPanel held the highest index, so closing it freed 30 for CPanel. APanel's 20 lies below
        // CPanel and is not filled again: the next panel goes on top at 40.
        Assert.Equal([30, 40], Indices());
    }

    [Fact]
    public void A_cover_hides_what_is_below_until_it_closes()
    {
        var a = Open<APanel>();
        // Hiding moves the node away, so its place is kept here to check that it comes back
        // exactly.
        var place = a.Node.AnchoredPosition;
        var b = Open<BPanel>();
        b.hideMask = PanelHideMask.Hide;
        UIMgr.S.OpenBottomPanel<CPanel>(null, "waits");
        Frames(LoadTime);

        Assert.Contains("A hide", NotingPanel.Notes);
        Assert.NotEqual(place, a.Node.AnchoredPosition);
        // A panel opened below a cover is loaded, but its open hook waits until the cover is
        // lifted.
        Assert.DoesNotContain("C open waits", NotingPanel.Notes);

        // Making the cover invisible is enough to lift it. BPanel itself stays open.
        b.customVisibleFlag = false;
        Frames(1);
        Assert.Equal(place, a.Node.AnchoredPosition);
        Assert.Contains("C open waits", NotingPanel.Notes);
    }

    [Fact]
    public void A_screen_covers_the_others_only_when_it_is_seen()
    {
        using var renderer = new FrameRenderer();
        using var window = SKSurface.Create(new SKImageInfo(108, 192));
        using var mayFinish = new ManualResetEventSlim();
        Open<APanel>();
        // The callback runs before the open hook, so the sheet is already there when the screen
        // starts to cover the others.
        UIMgr.S.OpenPanel<FScreen>(screen => new Node("Sheet", screen.Node) { Size = new(900) }.Add(new LateGraphic(mayFinish)));
        DrawFor(seconds: 1);
        // Now the screen is opaque, but its picture is still unpainted, and that alone must keep
        // APanel from being hidden.
        UIMgr.S.FindPanel<FScreen>()!.Node.Get<Group>()!.Alpha = 1;
        DrawFor(seconds: 1);
        Assert.DoesNotContain("A hide", NotingPanel.Notes);

        mayFinish.Set();
        renderer.WaitForPaintings();
        DrawFor(seconds: 1);
        Assert.Contains("A hide", NotingPanel.Notes);

        void DrawFor(int seconds)
        {
            // Ten frames make a second. Each is drawn before the engine steps, as drawing is what
            // asks for the picture.
            for (var frame = 0; frame < seconds * 10; frame++)
            {
                renderer.Draw(window.Canvas, Engine.DrawOrder, new(108, 192));
                Frames(1);
            }
        }
    }

    [Fact]
    public void A_dependant_stands_above_its_master_and_closes_with_the_last_one()
    {
        var a = Open<APanel>();
        var b = Open<BPanel>();
        a.OpenDependPanel<CPanel>("for a");
        b.OpenDependPanel<CPanel>(-1, null, "for b");
        Frames(LoadTime);
        // BPanel stands at 30 and the offset -1 puts the shared CPanel at 29. Under APanel, with
        // the default offset, it stands at 20 + 1 = 21.
        Assert.Equal([20, 29, 30], Indices());

        b.CloseSelfPanel();
        Frames(1);
        Assert.Equal([20, 21], Indices());
        // When one master goes, CPanel falls back to the other and is opened again with the
        // arguments given there.
        Assert.Equal("C open for a", NotingPanel.Notes[^1]);

        UIMgr.S.CloseAllPanel();
        Assert.Empty(UIMgr.S.activePanelInfoList);
        // One close for each of the three panels, so changing its master did not count as a close
        // for CPanel.
        Assert.Equal(3, NotingPanel.Notes.Count(note => note.EndsWith("close", StringComparison.Ordinal)));
    }

    [Fact]
    public void An_open_hook_may_close_its_panel_and_open_another_in_the_same_frame()
    {
        Open<BPanel>();
        // The hook is set in the callback, which runs before opening. It then changes the list of
        // active panels while the manager is busy opening one.
        UIMgr.S.OpenPanel<APanel>(panel => ((APanel)panel).WhenOpened = () =>
        {
            panel.CloseSelfPanel();
            UIMgr.S.ClosePanel<BPanel>();
        });
        Frames(LoadTime);
        Assert.Empty(UIMgr.S.activePanelInfoList);
        Assert.Empty(UIMgr.S.uiRoot.panelRoot.Children);
    }

    [Fact]
    public async Task A_layout_that_cannot_be_loaded_leaves_nothing_and_is_tried_again()
    {
        var waiting = UIMgr.S.OpenTopPanelAsync<MissingPanel>();
        Frames(LoadTime);
        // Frames advance only by hand, so awaiting a task that is not yet complete would hang the
        // test.
        Assert.True(waiting.IsCompleted);
        Assert.Null(await waiting);
        Assert.Empty(UIMgr.S.activePanelInfoList);
        Assert.Contains(Logged, line => line.Contains(nameof(MissingPanel), StringComparison.Ordinal));

        var complaints = Logged.Count;
        UIMgr.S.OpenPanel<MissingPanel>();
        Frames(LoadTime);
        // A new complaint proves that the second request tried to load again instead of
        // remembering the failure.
        Assert.True(Logged.Count > complaints);
    }

    [Fact]
    public void A_kept_panel_is_used_again()
    {
        var first = Open<DPanel>();
        UIMgr.S.ClosePanel<DPanel>();
        Frames(1);
        Assert.True(first.IsAlive);

        UIMgr.S.OpenPanel<DPanel>("again");
        Frames(2);
        Assert.Same(first, UIMgr.S.FindPanel<DPanel>());
        first.Node.Get<Button>()!.Click();
        // Exactly one click after the second opening: the handler was not added again when the
        // kept panel came back.
        Assert.Equal(["D open again", "D click"], NotingPanel.Notes[^2..]);

        // Destroyed behind the manager's back. The dead panel must not be kept and handed out by
        // the next opening.
        first.Node.Destroy();
        UIMgr.S.ClosePanel<DPanel>();
        Assert.True(Open<DPanel>().IsAlive);
    }

    [Fact]
    public void An_id_finds_what_is_open_or_kept_and_an_unknown_one_is_logged()
    {
        var (open, kept) = (Open<APanel>(), Open<DPanel>());
        UIMgr.S.ClosePanel<DPanel>();
        Open<BPanel>().CloseSelfPanel();
        // BPanel is not kept after closing, so its id gives null. As the id is known, that is no
        // reason to complain.
        Assert.Equal([open, kept, null], new[] { nameof(APanel), nameof(DPanel), nameof(BPanel) }.Select(name => UIMgr.S.FindExistPanel(UIDataTable.IdOf(name))));
        Assert.DoesNotContain(Logged, IsComplaint);

        Assert.Null(UIMgr.S.FindExistPanel(7));
        Assert.Contains(Logged, IsComplaint);

        static bool IsComplaint(string line) => line.Contains("Not Find UIData for UIID:", StringComparison.Ordinal);
    }

    [Fact]
    public void A_panel_goes_to_the_band_that_it_is_opened_in_by_any_kind_of_id()
    {
        var id = Open<APanel>().uiID;
        UIMgr.S.OpenTopPanel(id, null, "above");
        // The same panel moves instead of opening twice: one index remains, first in the top band
        // and then, at 0, in the bottom one.
        Assert.Equal([UIRoot.TOP_PANEL_INDEX + 10], Indices());
        UIMgr.S.OpenBottomPanel((OtherIds)id, null, "below");
        Assert.Equal([0], Indices());
    }

    [Fact]
    public void A_panel_to_keep_that_is_closed_while_it_loads_opens_the_next_time()
    {
        UIMgr.S.OpenPanel<DPanel>("too early");
        UIMgr.S.ClosePanel<DPanel>();
        Frames(LoadTime);
        UIMgr.S.OpenPanel<DPanel>("again");
        Frames(LoadTime);
        // The load goes on and the panel is kept, but the open that was called off leaves no note.
        Assert.Equal(["D init", "D open again"], NotingPanel.Notes);
    }

    [Fact]
    public void A_panel_that_fails_to_open_holds_up_none_above_it()
    {
        Open<DPanel>();
        UIMgr.S.ClosePanel<DPanel>();
        var broken = Open<APanel>();
        // The hook runs after the note is written, so "A open once more" is still recorded before
        // it throws.
        broken.WhenOpened = () => throw new InvalidOperationException("broken");
        UIMgr.S.OpenPanel(broken.uiID, PanelType.Auto, null, "once more");
        UIMgr.S.OpenPanel<DPanel>("after it");
        Frames(2);
        Assert.Equal(["A open once more", "D open after it"], NotingPanel.Notes[^2..]);
    }

    [Fact]
    public void A_kept_dialog_stands_on_its_mask_and_can_be_closed_each_time()
    {
        var dialog = Open<EDialog>();
        // The mask takes the index just below its dialog: 19 and 20.
        Assert.Equal([19, 20], Indices());
        Frames(5);
        dialog.CloseSelfPanel();
        Frames(4);
        Assert.Empty(UIMgr.S.activePanelInfoList);

        // Without the animation the dialog must be gone as soon as CloseSelfPanel returns, so no
        // frame is stepped before the check.
        dialog.showAnim = false;
        Assert.Same(dialog, Open<EDialog>());
        dialog.CloseSelfPanel();
        Assert.Empty(UIMgr.S.activePanelInfoList);
    }

    [Fact]
    public void What_a_panel_has_loaded_goes_with_it_however_it_ends()
    {
        var before = ResLoader.activeResLoaderCount;
        Open<APanel>();
        UIMgr.S.ClosePanel<APanel>();
        Open<BPanel>().Node.Destroy();
        Open<DPanel>();
        UIMgr.S.ClosePanel<DPanel>();
        Frames(2);
        // Only the kept DPanel still holds a loader. BPanel's is released too, though its node was
        // destroyed without closing the panel.
        Assert.Equal(before + 1, ResLoader.activeResLoaderCount);

        UIMgr.S.DestroyAllPanel();
        Frames(2);
        Assert.Equal(before, ResLoader.activeResLoaderCount);
        Assert.Empty(UIMgr.S.uiRoot.panelRoot.Children);
    }

    [Fact]
    public void Many_openings_and_closings_leave_nothing_behind()
    {
        for (var i = 0; i < 1000; i++)
        {
            UIMgr.S.OpenPanel<APanel>();
            // Every third round closes in the frame of the opening. The others wait 0 to 6 frames,
            // so closing falls at different moments of the load.
            if (i % 3 > 0) Frames(i % 7);
            UIMgr.S.ClosePanel<APanel>();
        }
        Frames(2);
        Assert.Empty(UIMgr.S.activePanelInfoList);
        Assert.Empty(UIMgr.S.uiRoot.panelRoot.Children);
        Open<APanel>();
        // The first index again: none of the thousand rounds has kept a place.
        Assert.Equal([20], Indices());
    }

    /// <summary>
    /// In the order of the manager's own list, not sorted here, so the tests check that order as
    /// well.
    /// </summary>
    private static List<int> Indices() => [.. UIMgr.S.activePanelInfoList.Select(info => info.sortIndex)];

    /// <summary>
    /// Has no members: any number can be cast to it, which shows that ids from an unrelated enum
    /// are accepted.
    /// </summary>
    private enum OtherIds;

    private sealed class LateGraphic(ManualResetEventSlim mayFinish) : PictureGraphic
    {
        protected override Picture CreatePicture(Vector2 size) => new LateLand(mayFinish);
    }

    private sealed class LateLand(ManualResetEventSlim mayFinish) : SlowPicture
    {
        public override SKImage Paint(SKSizeI pixels)
        {
            // Holds the painting until the test allows it. The limit keeps a test that fails early
            // from blocking the painter for ever.
            mayFinish.Wait(TimeSpan.FromSeconds(10));
            return SKImage.Create(new(pixels.Width, pixels.Height));
        }

        protected override SKRect Measure() => SKRect.Create(900, 900);
    }
}
