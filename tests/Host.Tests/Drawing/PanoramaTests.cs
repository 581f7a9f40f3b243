/*
 * Draws a Panorama in a window of 2000 x 400 and compares pixel columns around both edges of the
 * sprite, to see that the sides continue the picture smoothly and with content of their own.
 */
using SkiaSharp;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class PanoramaTests
{
    private const int Width = 2000, Height = 400;

    [Theory]
    [InlineData("climb-range")]
    [InlineData("cove")]
    [InlineData("dive-sea")]
    public void A_wide_window_shows_what_lies_beside_the_picture_without_a_seam(string name)
    {
        using var host = new HeadlessHost();
        using var renderer = new FrameRenderer();
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        host.Root.Size = new(Width, Height);
        var sprite = Sprites.Get(name);
        new Node("Ground", host.Root) { Size = new(Width, Height) }.Add<Panorama>().Sprite = sprite;
        renderer.Draw(surface.Canvas, host.Engine.DrawOrder, new(Width, Height));
        using var image = surface.Snapshot();
        using var pixels = image.PeekPixels();

        // The picture stands in the middle at its own width, so both edges are equally far from
        // the rim.
        var left = (int)(Width - sprite.Size.X) / 2;
        foreach (var (edge, outwards) in new[] { (left, -1), (Width - left, 1) })
        {
            // Across the edge at most 20 of the 400 rows may jump in colour.
            Assert.InRange(CountChanges(edge - 2, edge + 2), 0, Height / 20);
            // Farther out at least 100 rows must differ, so a rim column merely stretched sideways
            // would fail.
            Assert.InRange(CountChanges(edge, edge + outwards * 300), Height / 4, Height);
        }

        // A row counts as changed when its red, green and blue differences add up to more than 24.
        int CountChanges(int x, int other) => Enumerable.Range(0, Height).Count(y => Distance(pixels.GetPixelColor(x, y), pixels.GetPixelColor(other, y)) > 24);
    }

    private static int Distance(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
}
