using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// A picture on its way to pixels. What it draws is recorded on the game's thread; painting that may happen on any other.
/// </summary>
internal sealed class PictureSketch : IDisposable
{
    private const int LargestSide = 4096;

    private readonly SKPicture recording;
    private readonly SKPointI corner;
    private readonly SKColorType colors;
    private SKImage? pixels;

    /// <param name="picture">One that is not empty.</param>
    /// <param name="scale">Pixels to one unit; fewer for a picture that would become too large.</param>
    /// <param name="colors">How the pixels are to hold them.</param>
    public PictureSketch(Picture picture, float scale, SKColorType colors)
    {
        this.colors = colors;
        var bounds = picture.Bounds;
        Scale = Limit(picture, scale);
        // One clear pixel all around keeps the rim smooth when the picture is turned.
        corner = new((int)MathF.Floor(bounds.Left * Scale) - 1, (int)MathF.Floor(bounds.Top * Scale) - 1);
        Size = new((int)MathF.Ceiling(bounds.Right * Scale) + 1 - corner.X, (int)MathF.Ceiling(bounds.Bottom * Scale) + 1 - corner.Y);
        using var recorder = new SKPictureRecorder();
        picture.Paint(recorder.BeginRecording(bounds));
        recording = recorder.EndRecording();
    }

    public float Scale { get; }

    /// <summary>In pixels.</summary>
    public SKSizeI Size { get; }

    /// <summary>Where the upper left pixel lies in the picture's own space.</summary>
    public SKPoint Corner => new(corner.X / Scale, corner.Y / Scale);

    /// <summary>The scale, or a lower one where the picture would become too large for a texture.</summary>
    public static float Limit(Picture picture, float scale) =>
        Math.Min(scale, (LargestSide - 2) / Math.Max(picture.Bounds.Width, picture.Bounds.Height));

    /// <summary>The pixels, which are painted once and belong to the caller.</summary>
    public SKImage Paint()
    {
        if (pixels != null) return pixels;
        using var surface = SKSurface.Create(new SKImageInfo(Size.Width, Size.Height, colors));
        surface.Canvas.Translate(-corner.X, -corner.Y);
        surface.Canvas.Scale(Scale);
        surface.Canvas.DrawPicture(recording);
        return pixels = surface.Snapshot();
    }

    public void Dispose() => recording.Dispose();
}
