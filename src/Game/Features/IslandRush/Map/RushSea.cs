/*
 * Paints the water, then the waves, then the dotted route, so each lies on top of the one before.
 * The map's panel sets the route from the islands' positions, and the picture is made from it and
 * the current size. With fewer than two stops there is no leg, and only the sea is drawn.
 */
using System.Numerics;
using Cardwise.Host;
using SkiaSharp;

namespace MainGame;

/// <summary>The sea below the race's islands, as wide as the window, with the dotted route on it.</summary>
public sealed class RushSea : PictureGraphic
{
    private Vector2[] route = [];

    /// <summary>The islands in their order, measured from the middle.</summary>
    public Vector2[] Route { get => route; set => Change(ref route, value); }

    /// <summary>
    /// Holds because the gradient fills the whole rectangle with colours of full alpha.
    /// </summary>
    protected override bool IsOpaque => true;

    protected override Picture CreatePicture(Vector2 size) => new SeaPicture(SKRect.Create(size.X, size.Y), route);

    private sealed class SeaPicture(SKRect place, Vector2[] route) : Picture
    {
        private const float WaveStep = 22, WaveColumn = 1080, DotStep = 30;

        public override object Key { get; } = (nameof(RushSea), place, route.Length);

        protected override SKRect Measure() => place;

        public override void Paint(SKCanvas canvas)
        {
            using var water = SKShader.CreateLinearGradient(
                default, new(0, place.Height), [new(0xFF8FDCE6), new(0xFF3CB3CC), new(0xFF1C8DB4), new(0xFF12648F)], [0, 0.34f, 0.7f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = water };
            canvas.DrawRect(place, paint);
            // While a shader is set it supplies the colour, so the white of waves and dots would
            // not show.
            paint.Shader = null;
            PaintWaves(canvas, paint);
            PaintRoute(canvas, paint);
        }

        private void PaintWaves(SKCanvas canvas, SKPaint paint)
        {
            // A fixed seed gives the same waves at every repaint; changing the number or order of
            // the draws below moves them all.
            var random = new Random(12);
            for (var left = 0f; left < place.Width; left += WaveColumn)
            {
                for (var y = WaveStep; y < place.Height; y += WaveStep)
                {
                    paint.Color = SKColors.White.WithAlpha((byte)random.Next(26, 56));
                    // Waves thicken towards the bottom: 4 high near the top, 6 at 1400.
                    var wave = SKRect.Create(left + random.NextSingle() * WaveColumn, y, random.Next(40, 150), 4 + y / 700);
                    canvas.DrawRoundRect(SKRect.Intersect(wave, place), 4, 4, paint);
                }
            }
        }

        /// <summary>The legs sag, to the left and to the right in turn.</summary>
        private void PaintRoute(SKCanvas canvas, SKPaint paint)
        {
            paint.Color = SKColors.White.WithAlpha(180);
            // Stops count upwards from the middle, the canvas downwards from the top: on 1080 by
            // 1920, (100, 200) becomes (640, 760).
            var stops = Array.ConvertAll(route, stop => new Vector2(place.MidX + stop.X, place.MidY - stop.Y));
            foreach (var (leg, (from, to)) in stops.Zip(stops.Skip(1)).Index())
            {
                // The curve only reaches halfway to this point, so a leg sags 30 sideways and 15
                // down.
                var bend = (from + to) / 2 + new Vector2(leg % 2 == 1 ? 60 : -60, 30);
                var dots = (int)(Vector2.Distance(from, to) / DotStep);
                // A leg of 300 gets ten dots at shares 0 to 0.9. Its end is left to the next leg's
                // first dot, and a leg under 30 gets none.
                for (var dot = 0; dot < dots; dot++)
                {
                    var share = (float)dot / dots;
                    var at = Vector2.Lerp(Vector2.Lerp(from, bend, share), Vector2.Lerp(bend, to, share), share);
                    canvas.DrawCircle(at.X, at.Y, 6.5f, paint);
                }
            }
        }
    }
}
