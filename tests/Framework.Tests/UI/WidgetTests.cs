/*
 * Tests single widgets and helpers on the bare engine: emoji in text, screen capture, labels that
 * follow a node, a page fold, floating messages, progress, drag distance and pictures loaded late.
 * Most tests build their nodes under the engine's root, change a property, step frames and read
 * the result. Those that need files call ResMgr.S.Init first and wait with LoadUntil, because
 * reading takes real time and not frames.
 */
using System.Numerics;
using Cardwise.Host;
using SkiaSharp;

namespace ZendaFramework.Tests;

public sealed class WidgetTests : EngineTest
{
    [Fact]
    public void Known_tags_become_pictures_where_they_stood()
    {
        var text = new Node("Text", Engine.Root) { Size = new(900, 100) }.Add<EmojiText>();
        text.Value = "<color=#FF0000>a</color>[coin][Coin][star]b";
        Frames(1);
        var corners = text.Node.GetBelow<MeshGraphic>()!.Mesh.Vertices;
        // Ten glyphs: a, one for [coin], six for [Coin], which is unknown because case counts, one
        // for [star], and b. Two pictures of four corners each give 8.
        Assert.Equal((10, 8), (text.GlyphCount, corners.Count));
        Assert.Equal(text.GlyphBox(1).Min.X, corners[0].Position.X, 2);
        Assert.Equal(text.GlyphBox(8).Min.X, corners[4].Position.X, 2);
        // The coin's right side lies left of the star's left side in the texture, so the two show
        // different parts of it.
        Assert.True(corners[3].Uv.X < corners[4].Uv.X);
    }

    [Fact]
    public void A_capture_is_a_jpeg_of_what_lies_between_two_nodes()
    {
        new Node("Red", Engine.Root) { Size = new(200), Position = new(300, 500) }.Add<DimWithHole>().Color = new(1, 0, 0);
        // Both corners lie inside the red square, 160 apart, so every pixel of the capture should
        // be red.
        var (low, high) = (new Node("Low", Engine.Root) { Position = new(220, 420) }, new Node("High", Engine.Root) { Position = new(380, 580) });
        var results = new List<(bool IsSaved, string Path)>();
        CaptureHelper.CaptureAsUIArea("area", low, high, (isSaved, path) => results.Add((isSaved, path))).Forget();
        // Starts outside the screen, so it has to report failure through its callback instead of
        // saving.
        CaptureHelper.CaptureScreenTexture("outside", -50, -50, 10, 10, (isSaved, path) => results.Add((isSaved, path))).Forget();
        Frames(5);

        Assert.Equal([true, false], results.Select(result => result.IsSaved));
        var file = File.ReadAllBytes(results[0].Path);
        using var picture = SKBitmap.Decode(file);
        // The two bytes that every JPEG file begins with. JPEG loses some colour, so the pixels
        // below are only asked to be nearly red.
        Assert.Equal([0xFF, 0xD8], file[..2]);
        Assert.Equal(160 * Engine.Scaler.PixelsPerUnit, picture.Width, 1f);
        Assert.True(picture.GetPixel(0, 0).Red > 200 && picture.GetPixel(picture.Width - 1, picture.Height - 1).Red > 200);
    }

    [Fact]
    public void A_label_follows_its_node_only_while_that_is_in_view()
    {
        var (label, followed) = (new Node("Label", Engine.Root), new Node("Followed", Engine.Root));
        var bind = label.Add(new WorldUIBindTransform { targetUI = label, followTransform = followed, uiOffset = new(0, 30) });
        followed.Position = new(100, 0);
        Frames(3);
        Assert.Equal(new Vector2(100, 30), label.Position);
        followed.Position = new(5000, 0);
        Frames(1);
        // The followed node is out of view, so the label stays where it was.
        Assert.Equal(new Vector2(100, 30), label.Position);
        // A changed offset places the label anew even though the node is still out of view: 5000 +
        // 10 and 0 + 30.
        bind.worldOffset = new(10, 0);
        Frames(1);
        Assert.Equal(new Vector2(5010, 30), label.Position);
    }

    [Fact]
    public void A_page_folds_as_its_rate_changes()
    {
        var page = new Node("Page", Engine.Root) { Size = new(200, 100) }.Add<MeshGraphic>();
        var flip = page.Node.Add<MeshFlipAnim>();
        foreach (var (rate, right) in new[] { (1f, 100), (0.5f, 50), (0, 0) })
        {
            flip.endRate = rate;
            // The left edge stays at -100 while the right one moves with the rate: 100, 50, 0. The
            // mesh is read without a frame in between.
            Assert.Equal((-100, right), (page.Mesh.Vertices.Min(corner => corner.Position.X), page.Mesh.Vertices.Max(corner => corner.Position.X)));
        }
    }

    [Fact]
    public void Floating_messages_that_come_too_soon_are_dropped_and_nothing_stays_behind()
    {
        ResMgr.S.Init();
        FloatMessagePanel.ShowFloatMsg("first");
        // Comes in the same frame as the first, so it is dropped. The same happens to the one
        // after the long message, which leaves two plates.
        FloatMessagePanel.ShowFloatMsg("too soon");
        LoadUntil(() => UIMgr.S.FindPanel((int)EngineUI.FloatMessagePanel) is { hasOpen: true });
        Frames(2);
        var panel = UIMgr.S.FindPanel((int)EngineUI.FloatMessagePanel)!;
        Assert.Equal("first", panel.Node.GetBelow<FloatMessageItem>()!.Node.GetBelow<MyMeshText>()!.Value);
        FloatMessagePanel.ShowFloatMsg(string.Join(' ', Enumerable.Repeat("long words", 12)));
        FloatMessagePanel.ShowFloatMsg("too soon");
        var plates = panel.Node.AllBelow<FloatMessageItem>();
        Assert.Equal(2, plates.Count);
        Assert.True(plates[1].Node.Height > plates[0].Node.Height);
        Frames(3);
        Frames(20);
        // Inactive nodes are searched too, so plates that were merely hidden would be found.
        Assert.Empty(Engine.Root.AllBelow<FloatMessageItem>(includeInactive: true));
    }

    [Fact]
    public void A_bar_of_progress_waits_just_before_its_end_until_it_is_told()
    {
        ResMgr.S.Init();
        // Registers the panel by its id, which has to happen before it is opened by that id.
        UIDataTable.AddPanelData(EngineUI.ProgressPanel, null, singleton: true, cacheCount: 0);
        UIMgr.S.OpenTopPanel(EngineUI.ProgressPanel, null);
        LoadUntil(() => UIMgr.S.FindPanel((int)EngineUI.ProgressPanel) is { hasOpen: true });
        var panel = (ProgressPanel)UIMgr.S.FindPanel((int)EngineUI.ProgressPanel)!;
        var (bar, text) = (panel.Node.GetBelow<ProgressBar>()!, panel.Node.GetBelow<MyText>()!);
        Frames(60);
        // However long it runs, the bar stops at 0.99. Only SetProgress(1) takes it to the end.
        Assert.Equal((0.99f, "99%"), (bar.Value, text.Value));
        panel.SetProgress(1);
        Frames(2);
        Assert.Equal((1, "100%"), (bar.Value, text.Value));
    }

    [Fact]
    public void A_drag_begins_after_the_same_part_of_an_inch_in_every_window()
    {
        (UIMgr.S.uiRoot.dragValue, UIMgr.S.uiRoot.autoDragThreshold) = (10, true);
        foreach (var width in new[] { 540, 1080 })
        {
            Engine.Resize(new(width, width * 2));
            // The pointer's threshold is in layout units. Times the pixels per unit, it has to
            // give the same 10 pixels in both windows.
            Assert.Equal(10, Engine.Pointer.DragThreshold * Engine.Scaler.PixelsPerUnit, 3);
        }
    }

    [Fact]
    public void A_picture_that_was_asked_for_later_wins()
    {
        ResMgr.S.Init();
        var image = new Node("Picture", Engine.Root).Add<Image>();
        var texture = image.Node.Add<AsyncTexture>();
        var other = new Node("Other", Engine.Root).Add<Image>();
        var view = other.Node.Add(new NetImageView { prefixKey = "" });
        var shown = 0;
        view.RegisterShowCallback(() => shown++);
        // Both names are set without a frame between them, so "star" is asked for while "coin" is
        // still on its way.
        foreach (var name in new[] { "coin", "star" }) texture.texturePath = view.imageUrl = name;
        LoadUntil(() => image.Sprite != null && other.Sprite != null);
        // Gives a late "coin" the time to arrive and do harm. The callback count of 1 shows that
        // it was never shown.
        Frames(5);
        Assert.Equal(("star", true, "star", 1), (image.SpriteName, image.Enabled, other.SpriteName, shown));
    }

    /// <summary>Files are read on other threads, in real time.</summary>
    private void LoadUntil(Func<bool> isLoaded) => Assert.True(SpinWait.SpinUntil(() =>
    {
        // Steps the engine so that finished loads are taken up, but by so little that timers
        // hardly move. After ten real seconds the assertion fails.
        Frames(1, 0.001f);
        return isLoaded();
    }, TimeSpan.FromSeconds(10)));
}
