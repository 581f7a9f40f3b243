using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Writes inside of a <see cref="Picture"/> that code draws.</summary>
public static class Lettering
{
    /// <summary>
    /// One line whose left end, middle or right end stands at a point of its base line. Marks change parts of it, as in a
    /// <see cref="Text"/>.
    /// </summary>
    public static void Paint(
        SKCanvas canvas, string value, float x, float baseLine, float size, Color color,
        FontWeight weight = FontWeight.Black, TextAlign align = TextAlign.Middle, TextStyle? style = null)
    {
        var line = new TextLayout(new()
        {
            Value = value, IsRich = true, FontSize = size, Weight = weight, Color = color, Align = align,
            Style = style ?? TextStyle.Plain, LineHeight = 1,
        });
        canvas.Save();
        canvas.Translate(x, baseLine - line.FirstBaseLine);
        line.Paint(canvas);
        canvas.Restore();
    }
}
