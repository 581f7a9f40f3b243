/*
 * Checks how FrameRenderer deals with pictures that take long to paint: when a draft stands in,
 * when a thing stays away until it is ready, and when a frame does not wait. GreenWhenSharp paints
 * red at draft sizes and green at full width, so one pixel tells which of them is on the screen.
 * The tests hold the full painting back with an event, draw, look, release it and then call
 * DrawUntilPainted. Other tests use sprites of 500 or 600 pixels a side, which lie on either side
 * of the size from which a picture may come late.
 */
using System.Numerics;
using SkiaSharp;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class SlowPictureTests
{
    private const int Side = 1000;

    [Theory]
    [InlineData(false, false, "#00FF00")]
    [InlineData(true, false, "#FF0000")]
    [InlineData(false, true, "#00FF00")]
    public void A_draft_stands_in_until_the_picture_is_there(bool fails, bool isUnderPopup, string atLast)
    {
        using var pixels = new Pixels();
        using var mayFinish = new ManualResetEventSlim();
        // The wait has a limit, so a failing test cannot hang for good. When painting throws, the
        // red draft is what remains to the end.
        new Node("Land", pixels.Root) { Size = new(Side) }.Add<SlowGraphic>().Finish = () =>
        {
            mayFinish.Wait(TimeSpan.FromSeconds(10));
            if (fails) throw new InvalidOperationException("Out of paint.");
        };
        // Puts eight small squares and one huge invisible one above the land. The small ones cover
        // x from 25.5 to 34.5 and leave the middle free for the check.
        for (var i = 0; isUnderPopup && i < 9; i++) pixels.Square(pixels.Root, "#0000FF", i < 8 ? 9 : Side, x: 30).Get<Shape>()!.Alpha = i < 8 ? 1 : 0;
        pixels.Draw();
        pixels.Draw();
        Assert.Equal("#FF0000", pixels.ColorAt(0, 0));
        Assert.True(pixels.Renderer.IsPainting);

        mayFinish.Set();
        DrawUntilPainted(pixels);
        Assert.Equal(atLast, pixels.ColorAt(0, 0));
    }

    [Fact]
    public void A_screen_that_fades_in_waits_for_its_land_and_the_frame_does_not()
    {
        using var pixels = new Pixels();
        using var mayFinish = new ManualResetEventSlim();
        pixels.Square(pixels.Root, "#0000FF", 100);
        var screen = new Node("Screen", pixels.Root);
        var group = screen.Add(new Group { Alpha = 0 });
        var land = new Node("Land", screen) { Size = new(Side) }.Add<SlowGraphic>();
        (land.IsSolid, land.Finish) = (true, () => mayFinish.Wait(TimeSpan.FromSeconds(10)));
        pixels.Draw();
        group.Alpha = 1;
        pixels.Draw();
        // The group is fully opaque by now, yet the blue below still shows: without its land the
        // screen stays away, and not even a red draft is seen.
        Assert.Equal("#0000FF", pixels.ColorAt(0, 0));

        mayFinish.Set();
        pixels.Renderer.WaitForPaintings();
        pixels.Draw();
        // The window may have drawn only a part of that frame.
        Assert.True(pixels.Renderer.HasNews);
        DrawUntilPainted(pixels);
        Assert.Equal("#00FF00", pixels.ColorAt(0, 0));
    }

    /// <summary>With one processor, a single land that is being painted is as much as that.</summary>
    [Fact]
    public Task A_frame_does_not_wait_while_there_is_work_for_all_processors() => Task.Factory.StartNew(() =>
    {
        // The long-running task has a thread of its own, so the test takes no place in the pool it
        // is about to narrow.
        using var pixels = new Pixels();
        using var mayFinish = new ManualResetEventSlim();
        var hasWaited = false;
        new Node("Land", pixels.Root) { Size = new(Side) }.Add<SlowGraphic>().Finish = Work;
        pixels.Draw();
        ThreadPool.GetMaxThreads(out var most, out var ports);
        ThreadPool.GetMinThreads(out var atOnce, out _);
        // Keeps the pool from adding threads while its jobs are blocked, which would hide a frame
        // that waits.
        ThreadPool.SetMaxThreads(atOnce, ports);
        // Together with the land these make one blocked job per processor. With a single processor
        // the range is empty.
        Task[] others = [.. Enumerable.Range(1, Environment.ProcessorCount - 1).Select(_ => Task.Run(Work))];

        // Nine sizes with rounded corners give the next frame new shapes to draw while the jobs
        // are stuck.
        for (var i = 0; i < 9; i++) pixels.Square(pixels.Root, "#0000FF", 10 + i).Get<Shape>()!.Style = new() { Radius = 5 };
        pixels.Draw();
        mayFinish.Set();
        Task.WaitAll(others);
        // The limits belong to the whole process and are put back before the assertion, so a
        // failure does not slow the tests that follow.
        ThreadPool.SetMaxThreads(most, ports);
        Assert.False(hasWaited);

        void Work()
        {
            // The event is set after the frame. If the frame waited for these jobs, they would run
            // into their five seconds and raise the flag.
            if (!mayFinish.Wait(TimeSpan.FromSeconds(5))) hasWaited = true;
        }
    }, TaskCreationOptions.LongRunning);

    [Theory]
    [InlineData(1, "#FF0000", "#FF0000")]
    [InlineData(0.2f, "#000000", "#330000")]
    public void Only_a_faint_picture_may_come_late(float alpha, string atFirst, string atLast)
    {
        using var pixels = new Pixels();
        var sheet = new Node("Sheet", pixels.Root) { Size = new(Side) };
        sheet.Add<Shape>().Style = new() { Fill = Gradient.Plain(new(1, 0, 0)), Radius = 10 };
        sheet.Get<Shape>()!.Alpha = alpha;
        pixels.Draw();
        // The full sheet must be there in its first frame. The faint one may be missing at first
        // and then shows 0.2 x 255 = 51, or 33 in hex.
        Assert.Equal(atFirst, pixels.ColorAt(0, 0));
        DrawUntilPainted(pixels);
        Assert.Equal(atLast, pixels.ColorAt(0, 0));
    }

    [Theory]
    [InlineData(500, false, "#FF0000", "#00FF00")]
    [InlineData(600, false, "#000000", "#FF0000")]
    [InlineData(600, true, "#FF0000", "#00FF00")]
    public void A_picture_from_a_large_file_comes_later_than_its_frame_unless_it_is_a_ground(int side, bool isGround, string atFirst, string afterChange)
    {
        using var pixels = new Pixels();
        pixels.Draw();
        var image = new Node("Image", pixels.Root) { Size = new(100) }.Add<Image>();
        (image.IsSolid, image.Sprite) = (isGround, SquareOf(SKColors.Red, side));
        pixels.Draw();
        Assert.Equal(atFirst, pixels.ColorAt(0, 0));
        DrawUntilPainted(pixels);
        Assert.Equal("#FF0000", pixels.ColorAt(0, 0));

        image.Sprite = SquareOf(SKColors.Lime, side);
        pixels.Draw();
        // With the large file that is no ground, the old red stays until the new picture is ready;
        // the place does not turn black in between.
        Assert.Equal(afterChange, pixels.ColorAt(0, 0));
        DrawUntilPainted(pixels);
        Assert.Equal("#00FF00", pixels.ColorAt(0, 0));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_gone_does_not_come_back_as_it_was(bool isSwitchedOff)
    {
        using var pixels = new Pixels();
        pixels.Draw();
        var image = new Node("Image", pixels.Root) { Size = new(100) }.Add<Image>();
        image.Sprite = SquareOf(SKColors.Red, 600);
        DrawUntilPainted(pixels);
        if (isSwitchedOff) image.Node.Active = false;
        else image.Sprite = null;
        // This frame without the image matters: it is how the renderer learns that the old picture
        // has left the screen.
        pixels.Draw();

        (image.Node.Active, image.Sprite) = (true, SquareOf(SKColors.Lime, 600));
        pixels.Draw();
        // Black and not red: unlike a plain change of sprite, a return must not show the former
        // picture while the new one is on its way.
        Assert.Equal("#000000", pixels.ColorAt(0, 0));
        DrawUntilPainted(pixels);
        Assert.Equal("#00FF00", pixels.ColorAt(0, 0));
    }

    [Fact]
    public void A_picture_in_sight_stays_while_others_change_beside_it_and_need_its_room()
    {
        using var pixels = new Pixels();
        pixels.Draw();
        new Node("Still", pixels.Root) { Size = new(60) }.Add<Image>().Sprite = SquareOf(SKColors.Red, 600);
        DrawUntilPainted(pixels);
        // The still image alone takes 60 x 60 x 4 = 14,400 bytes, so there is a constant need to
        // make room.
        pixels.Renderer.MostPictureBytes = 10_000;
        var busy = new Node("Busy", pixels.Root) { Size = new(10), AnchoredPosition = new(-45, 45) }.Add<Image>();
        busy.Sprite = SquareOf(SKColors.Lime, 10);
        using var window = SKSurface.Create(new SKImageInfo(100, 100));
        var watch = new FrameWatch();
        for (var i = 0; i < 80; i++)
        {
            // A new alpha in each round, from 1 down to 0.21, keeps the corner changing while the
            // red image stays as it is.
            busy.Alpha = 1 - i / 100f;
            watch.Look(pixels.Host.Engine.DrawOrder, new(100, 100));
            pixels.Renderer.DrawOver(window, pixels.Host.Engine.DrawOrder, new(100, 100), watch.Changed);
        }

        pixels.Draw();
        // A file of 600 comes late when it has to be made anew, so red in this very frame shows
        // that its picture was kept.
        Assert.Equal("#FF0000", pixels.ColorAt(0, 0));
    }

    private static Sprite SquareOf(SKColor color, int side)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        surface.Canvas.Clear(color);
        // The snapshot stays valid after its surface is disposed, so the sprite can outlive this
        // method.
        return Sprite.Of(color.ToString(), surface.Snapshot());
    }

    /// <summary>
    /// Keeps drawing, since finished paintings reach the canvas through a new frame, and fails
    /// after ten seconds.
    /// </summary>
    private static void DrawUntilPainted(Pixels pixels) => Assert.True(SpinWait.SpinUntil(() =>
    {
        pixels.Draw();
        return !pixels.Renderer.IsPainting;
    }, TimeSpan.FromSeconds(10)));

    private sealed class SlowGraphic : PictureGraphic
    {
        /// <summary>
        /// Must be set before the picture is created, because its value is handed over at that
        /// moment.
        /// </summary>
        public Action Finish { get; set; } = null!;

        protected override Picture CreatePicture(Vector2 size) => new GreenWhenSharp(Finish);
    }

    private sealed class GreenWhenSharp(Action finish) : SlowPicture
    {
        public override SKImage Paint(SKSizeI pixels)
        {
            // Drafts have another width and pass without waiting, so the event holds back the full
            // picture alone.
            if (pixels.Width == Side) finish();
            using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height));
            surface.Canvas.Clear(pixels.Width == Side ? SKColors.Lime : SKColors.Red);
            return surface.Snapshot();
        }

        protected override SKRect Measure() => SKRect.Create(Side, Side);
    }
}
