using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host.Tests;

/// <summary>A small canvas of 100 x 100 units whose colours can be looked at. The origin of its points is the middle, y up.</summary>
internal sealed class Pixels : IDisposable
{
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(100, 100));

    public Pixels() => Root.Size = new(100);

    public HeadlessHost Host { get; } = new();

    public FrameRenderer Renderer { get; } = new();

    public Node Root => Host.Root;

    /// <summary>A square of one colour.</summary>
    public Node Square(Node parent, string color, float size, float x = 0, float y = 0)
    {
        var node = new Node(color, parent) { Size = new(size), AnchoredPosition = new(x, y) };
        node.Add<Shape>().Tint = Color.Parse(color)!.Value;
        return node;
    }

    public void Draw()
    {
        surface.Canvas.Clear(SKColors.Black);
        Renderer.Draw(surface.Canvas, Host.Engine.DrawOrder, new(100, 100));
    }

    public string ColorAt(float x, float y)
    {
        using var image = surface.Snapshot();
        using var pixels = image.PeekPixels();
        var color = pixels.GetPixelColor((int)(x + 50), (int)(50 - y));
        return $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
    }

    public void Dispose()
    {
        Renderer.Dispose();
        surface.Dispose();
        Host.Dispose();
    }
}
