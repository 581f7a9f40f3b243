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

    /// <param name="picture">One that is not empty.</param>
    /// <param name="scale">Pixels to one unit; fewer for a picture that would become too large.</param>
    public PictureSketch(Picture picture, float scale)
    {
        var bounds = picture.Bounds;
        Scale = Math.Min(scale, (LargestSide - 2) / Math.Max(bounds.Width, bounds.Height));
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

    public SKImage Paint()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Size.Width, Size.Height));
        surface.Canvas.Translate(-corner.X, -corner.Y);
        surface.Canvas.Scale(Scale);
        surface.Canvas.DrawPicture(recording);
        return surface.Snapshot();
    }

    public void Dispose() => recording.Dispose();
}
