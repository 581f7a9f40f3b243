/*
 * Draws a curved row of white dots in fixed coordinates. CreatePicture ignores the size it is
 * given, so the trail does not stretch with its graphic.
 */
using System.Numerics;
using Cardwise.Host;
using SkiaSharp;

namespace MainGame;

/// <summary>The dotted way that the plane of the first screen has come.</summary>
public sealed class FlightTrail : PictureGraphic
{
    protected override Picture CreatePicture(Vector2 size) => new Dots();

    private sealed class Dots : Picture
    {
        private const float DotSize = 13;
        private const float Step = 32;

        /// <summary>
        /// One key serves for every instance, since nothing in the drawing varies.
        /// </summary>
        public override object Key => typeof(Dots);

        public override void Paint(SKCanvas canvas)
        {
            using var way = SKPath.ParseSvgPathData("M0 430C180 410 270 270 350 150S580 0 710 52");
            // A dash of 0.1 with round caps becomes a dot as wide as the pen, 13, repeating every
            // 32.1 along the way.
            using var dots = SKPathEffect.CreateDash([0.1f, Step], 0);
            using var pen = new SKPaint
            {
                IsAntialias = true, IsStroke = true, Color = SKColors.White.WithAlpha(230),
                StrokeWidth = DotSize, StrokeCap = SKStrokeCap.Round, PathEffect = dots,
            };
            canvas.DrawPath(way, pen);
        }

        /// <summary>
        /// Leaves room for the pen's half width: the way ends at x 710, its dot at 716.5, the box
        /// at 717.
        /// </summary>
        protected override SKRect Measure() => SKRect.Create(-DotSize, -DotSize, 730, 460);
    }
}
