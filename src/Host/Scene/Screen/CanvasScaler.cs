using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// Sits on the root and gives it its size: the window's pixels, scaled so that the reference width fits the window (match 0)
/// or the reference height (match 1).
/// </summary>
public sealed class CanvasScaler : Component
{
    /// <summary>A window less tall than this, in widths, matches the height.</summary>
    public const float TallestWide = 1.53f;

    public static readonly Vector2 Reference = new(1080, 1920);

    private float match;

    /// <summary>Chosen by the window's shape at every change of its size; code may choose otherwise afterwards.</summary>
    public float Match
    {
        get => match;
        set
        {
            match = Math.Clamp(value, 0, 1);
            Refit();
        }
    }

    /// <summary>Size of the drawing area.</summary>
    public Vector2 Pixels { get; private set; } = Reference;

    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>A pixel, counted from the upper left corner, as a place in the world.</summary>
    public Vector2 ToWorld(Vector2 pixel) => new Vector2(pixel.X - Pixels.X / 2, Pixels.Y / 2 - pixel.Y) / PixelsPerUnit;

    public Vector2 ToPixel(Vector2 world) => new(world.X * PixelsPerUnit + Pixels.X / 2, Pixels.Y / 2 - world.Y * PixelsPerUnit);

    internal void Resize(Vector2 pixels)
    {
        Pixels = Vector2.Max(pixels, Vector2.One);
        AdjustMatchMode();
    }

    private void AdjustMatchMode() => Match = Pixels.Y / Pixels.X < TallestWide ? 1 : 0;

    private void Refit()
    {
        var shares = Pixels / Reference;
        PixelsPerUnit = MathF.Pow(shares.X, 1 - match) * MathF.Pow(shares.Y, match);
        Node.Size = Pixels / PixelsPerUnit;
    }
}
