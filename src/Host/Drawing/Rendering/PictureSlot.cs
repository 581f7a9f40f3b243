using SkiaSharp;

namespace Cardwise.Host;

/// <summary>What a graphic remembers of the way its picture was drawn last.</summary>
internal struct PictureSlot
{
    public Picture? Picture;
    public DrawnPicture? Drawn;
    public SKMatrix Matrix;
    public float Scale;

    /// <summary>How much the groups above it left.</summary>
    public float Fade;

    /// <summary>The picture that was asked for ahead, and in which scale.</summary>
    public (Picture? Picture, float Scale) Prepared;

    public bool HasJustChanged;

    /// <summary>The picture is not there yet, and <see cref="Drawn"/> still holds the one before, if any.</summary>
    public bool IsLate;

    public Color Tint;
    public SKColorFilter? TintFilter;
}
