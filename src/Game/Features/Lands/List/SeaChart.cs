/*
 * Paints a sea chart in three layers: a gradient, a dotted grid and translucent islands.
 * ChartPicture works only from its rectangle and a fixed random seed, so the same size gives the
 * same chart. One paint serves the sea and then the islands, which is why its shader is removed in
 * between.
 */
using System.Numerics;
using Cardwise.Host;
using SkiaSharp;

namespace MainGame;

/// <summary>The chart on which the lands lie: islands with their shallows on a blue sea, under a fine grid.</summary>
public sealed class SeaChart : PictureGraphic
{
    /// <summary>
    /// The gradient's colours are opaque and fill the whole rectangle first.
    /// </summary>
    protected override bool IsOpaque => true;

    protected override Picture CreatePicture(Vector2 size) => new ChartPicture(SKRect.Create(size.X, size.Y));

    private sealed class ChartPicture(SKRect place) : Picture
    {
        private const int Corners = 9;

        /// <summary>Islands stand in two columns by turns. Wide windows show more of them beside these.</summary>
        private const float IslandStep = 340, ColumnStep = 594, FirstIsland = 150;

        private const float MeridianStep = 216, ParallelStep = 330, Bend = 45;

        /// <summary>Every island is drawn in steps from its shallows to its heights.</summary>
        private static readonly (float Size, byte Alpha)[] Heights = [(1.5f, 26), (1.24f, 31), (1, 41), (0.72f, 41), (0.42f, 46)];

        /// <summary>
        /// The rectangle is the only thing that varies between charts, so with the name it is
        /// enough to tell them apart.
        /// </summary>
        public override object Key { get; } = (nameof(SeaChart), place);

        public override void Paint(SKCanvas canvas)
        {
            using var sea = SKShader.CreateLinearGradient(
                default, new(0, place.Height), [new(0xFFBFE6E8), new(0xFF7FC3D4), new(0xFF5AA9C4)], [0, 0.6f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = sea };
            canvas.DrawRect(place, paint);
            // With the shader still set, the islands would take the sea's colours instead of
            // white.
            paint.Shader = null;
            PaintGrid(canvas);
            PaintIslands(canvas, paint);
        }

        protected override SKRect Measure() => place;

        private void PaintGrid(SKCanvas canvas)
        {
            // Round caps lengthen each dash of 2 by 1.5 at both ends, which leaves dots 5 long
            // with gaps of 11.
            using var dots = SKPathEffect.CreateDash([2, 14], 0);
            using var pen = new SKPaint
            {
                IsAntialias = true, IsStroke = true, StrokeWidth = 3, StrokeCap = SKStrokeCap.Round, Color = SKColors.White.WithAlpha(71), PathEffect = dots,
            };
            // The remainder puts one meridian through the middle: at a width of 1080 the lines
            // start at 108 and meet 540.
            for (var x = place.MidX % MeridianStep; x < place.Width; x += MeridianStep) canvas.DrawLine(x, 0, x, place.Height, pen);
            for (var y = ParallelStep - 2 * Bend; y < place.Height + Bend; y += ParallelStep)
            {
                using var parallel = new SKPathBuilder();
                parallel.MoveTo(0, y);
                // A quadratic curve reaches halfway to its control point, so the middle hangs by
                // Bend: the first line runs from 240 down to 285.
                parallel.QuadTo(place.MidX, y + 2 * Bend, place.Width, y);
                using var path = parallel.Detach();
                canvas.DrawPath(path, pen);
            }
        }

        private void PaintIslands(SKCanvas canvas, SKPaint paint)
        {
            // The seed is fixed, but shapes are dealt out in drawing order, so a width with more
            // columns gives the islands other shapes.
            var random = new Random(5);
            var columns = (int)(place.Width / ColumnStep / 2) + 1;
            // Goes on past the lower edge, where the shallows of an island centred outside may
            // still reach in.
            for (var row = 0; row * IslandStep < place.Height + IslandStep; row++)
            {
                for (var column = -columns; column <= columns; column++)
                {
                    // Every other column is empty in a row.
                    if ((row + column) % 2 == 0) continue;
                    using var island = CreateIsland(random);
                    foreach (var (size, alpha) in Heights)
                    {
                        canvas.Save();
                        // Moving before scaling keeps all steps around the island's own centre.
                        // The half column sets columns 0 and 1 at 297 to either side of the
                        // middle. The white layers add up, so the heights come out lightest.
                        canvas.Translate(place.MidX + (column - 0.5f) * ColumnStep, FirstIsland + row * IslandStep);
                        canvas.Scale(size);
                        paint.Color = SKColors.White.WithAlpha(alpha);
                        canvas.DrawPath(island, paint);
                        canvas.Restore();
                    }
                }
            }
        }

        /// <summary>A rounded shape around the origin.</summary>
        private static SKPath CreateIsland(Random random)
        {
            var radius = 130 + 20 * random.NextSingle();
            var corners = Enumerable.Range(0, Corners).Select(i =>
            {
                var reach = radius * (0.72f + 0.5f * random.NextSingle());
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
                // Corners lie at 0.72 to 1.22 of the radius, and the factor 1.35 makes islands
                // wider than high.
                return new SKPoint(1.35f * reach * cos, reach * sin);
            }).ToList();
            using var outline = new SKPathBuilder();
            outline.MoveTo(MiddleOf(corners[^1], corners[0]));
            // Corners only pull the curve, which runs from middle to middle and so joins without a
            // kink. The remainder leads the last corner back to the first, where the outline
            // began.
            for (var i = 0; i < Corners; i++) outline.QuadTo(corners[i], MiddleOf(corners[i], corners[(i + 1) % Corners]));
            outline.Close();
            return outline.Detach();
        }

        private static SKPoint MiddleOf(SKPoint one, SKPoint other) => new((one.X + other.X) / 2, (one.Y + other.Y) / 2);
    }
}
