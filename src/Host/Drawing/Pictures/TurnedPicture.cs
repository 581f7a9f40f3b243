/*
 * Paints another picture under a rotation in degrees, with a key and bounds that take the turn
 * into account.
 */
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Another picture, turned about a point.</summary>
internal sealed class TurnedPicture(Picture picture, float turn, SKPoint middle) : Picture
{
    public override object Key { get; } = (picture.Key, turn, middle);

    internal override bool MayComeLate => picture.MayComeLate;

    public override void Paint(SKCanvas canvas)
    {
        canvas.RotateDegrees(turn, middle.X, middle.Y);
        picture.Paint(canvas);
    }

    /// <summary>
    /// The upright box around the turned corners: 10 by 20 turned by 90 measures 20 by 10.
    /// </summary>
    protected override SKRect Measure() => SKMatrix.CreateRotationDegrees(turn, middle.X, middle.Y).MapRect(picture.Bounds);
}
