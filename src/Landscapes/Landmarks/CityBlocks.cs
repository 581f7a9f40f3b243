using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Plain buildings around the foot of a landmark that stands in the middle of a city.</summary>
internal static class CityBlocks
{
    /// <summary>Each block from its left lower corner, in the landmark's own units, those farther away first.</summary>
    public static void Draw(Pen pen, Tone tone, params ReadOnlySpan<(double Left, double Width, double Height)> blocks)
    {
        var light = pen.Light;
        var count = 0;
        foreach (var (left, width, height) in blocks)
        {
            var wall = light.On(Mix(tone, count++ % 2 == 0 ? 0xFFFFFF : 0x3E5C94, .2), .12);
            pen.Rect(left, 0, width, height, wall);
            pen.Half(left, 0, width, height, light.Shade, .16);
            var columns = Math.Max(2, (int)(width / .022));
            for (var column = 0; column < columns; column++)
            {
                for (var up = .02; up < height - .02; up += .03)
                {
                    if (pen.Random.Next() < .6)
                        pen.Rect(left + width * (column + .3) / columns, up, width * .4 / columns, .014, light.Window, light.Lamps > 0 ? .85 : .4);
                }
            }
        }
    }
}
