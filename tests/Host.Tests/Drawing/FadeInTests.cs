/*
 * Checks that a screen whose group fades in appears in one piece, even if one part takes much
 * longer to paint. Patch puts a Filling of one colour on a node, red on the left and blue on the
 * right, over a green ground. Draw renders a frame and reads one pixel from each half, so a
 * half-finished screen would show up as a mixed pair.
 */
using SkiaSharp;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class FadeInTests
{
    [Fact]
    public void A_screen_that_fades_in_is_seen_whole_or_not_at_all_and_what_lies_under_it_stays()
    {
        using var host = new HeadlessHost();
        using var renderer = new FrameRenderer();
        using var window = SKSurface.Create(new SKImageInfo(108, 192));
        Paint(host.Root, SKColors.Green, x: 0, width: 1080);
        var screen = new Node("Screen", host.Root);
        var group = screen.Add(new Group { Alpha = 0 });
        Paint(screen, SKColors.Red, x: -270, width: 540);
        Paint(screen, SKColors.Blue, x: 270, width: 540);

        // At alpha 0 only the ground may be seen.
        Assert.Equal((SKColors.Green, SKColors.Green), Draw());
        group.Alpha = 1;
        var whole = (SKColors.Red, SKColors.Blue);
        // Frames are drawn until the whole screen is there, for 30 seconds at most. Until then
        // each has to be green on both sides; red beside green would mean that the quick half came
        // alone.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            var seen = Draw();
            Assert.Contains(seen, new[] { (SKColors.Green, SKColors.Green), whole });
            return seen == whole;
        }, TimeSpan.FromSeconds(30)));

        static void Paint(Node parent, SKColor color, float x, float width) =>
            new Node("Part", parent) { Size = new(width, 1920), AnchoredPosition = new(x, 0) }.Add(new Patch(color));

        (SKColor Left, SKColor Right) Draw()
        {
            // Black is none of the painted colours, so a ground that vanished during the wait
            // would be noticed.
            window.Canvas.Clear(SKColors.Black);
            renderer.Draw(window.Canvas, host.Engine.DrawOrder, new(108, 192));
            using var pixels = window.PeekPixels();
            // The picture is a tenth of the 1080 by 1920 scene, so pixels 27 and 81 lie in the
            // middle of the halves around x = -270 and 270.
            return (pixels.GetPixelColor(27, 96), pixels.GetPixelColor(81, 96));
        }
    }

    private sealed class Patch(SKColor color) : PictureGraphic
    {
        protected override Picture CreatePicture(System.Numerics.Vector2 size) => new Filling(color, SKRect.Create(size.X, size.Y));
    }

    /// <summary>The blue one takes far longer to paint than the others.</summary>
    private sealed class Filling(SKColor color, SKRect bounds) : Picture
    {
        public override void Paint(SKCanvas canvas)
        {
            using var paint = new SKPaint { Color = color };
            for (var coat = 0; coat < (color == SKColors.Blue ? 20_000 : 1); coat++) canvas.DrawRect(bounds, paint);
        }

        protected override SKRect Measure() => bounds;
    }
}
