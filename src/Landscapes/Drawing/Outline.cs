using System.Globalization;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Cardwise.Landscapes;

/// <summary>
/// An outline in the path language of SVG, with numbers and points put straight in: <c>$"M{x} {y}L{x + w} {y}Z"</c>.
/// It knows the absolute commands M, L, H, V, C, Q, A and Z.
/// </summary>
[InterpolatedStringHandler]
internal sealed class Outline
{
    private readonly SKPathBuilder path = new();
    private readonly float[] numbers = new float[7];
    private int count;
    private char command;
    private SKPoint end;

    public Outline()
    {
    }

    /// <summary>Called by the compiler for an interpolated text.</summary>
    public Outline(int literalLength, int formattedCount)
    {
    }

    /// <summary>A closed outline through the given points.</summary>
    public static Outline Through(IEnumerable<Spot> points) => $"M{points}Z";

    /// <summary>An open line through the given points.</summary>
    public static Outline Along(IEnumerable<Spot> points) => $"M{points}";

    public void AppendLiteral(string text)
    {
        for (var i = 0; i < text.Length;)
        {
            if (char.IsAsciiLetterUpper(text[i]))
            {
                command = text[i++];
                if (command == 'Z') path.Close();
            }
            else if (text[i] == ' ')
            {
                i++;
            }
            else
            {
                var start = i++;
                while (i < text.Length && (char.IsAsciiDigit(text[i]) || text[i] == '.')) i++;
                AppendFormatted(double.Parse(text.AsSpan(start, i - start), CultureInfo.InvariantCulture));
            }
        }
    }

    public void AppendFormatted(Spot point)
    {
        AppendFormatted(point.X);
        AppendFormatted(point.Y);
    }

    public void AppendFormatted(IEnumerable<Spot> points)
    {
        foreach (var point in points) AppendFormatted(point);
    }

    public void AppendFormatted(double number)
    {
        numbers[count++] = (float)number;
        if (count < NumbersOf(command)) return;
        count = 0;
        Draw();
    }

    /// <summary>The finished path, moved, scaled or turned over as wanted. The outline is empty afterwards.</summary>
    internal SKPath Finish(in SKMatrix matrix)
    {
        var finished = path.Detach();
        path.Dispose();
        if (!matrix.IsIdentity) finished.Transform(in matrix);
        return finished;
    }

    private void Draw()
    {
        var n = numbers;
        switch (command)
        {
            case 'M':
                path.MoveTo(end = new SKPoint(n[0], n[1]));
                command = 'L';
                break;
            case 'L':
                path.LineTo(end = new SKPoint(n[0], n[1]));
                break;
            case 'H':
                path.LineTo(end = new SKPoint(n[0], end.Y));
                break;
            case 'V':
                path.LineTo(end = new SKPoint(end.X, n[0]));
                break;
            case 'C':
                path.CubicTo(new SKPoint(n[0], n[1]), new SKPoint(n[2], n[3]), end = new SKPoint(n[4], n[5]));
                break;
            case 'Q':
                path.QuadTo(new SKPoint(n[0], n[1]), end = new SKPoint(n[2], n[3]));
                break;
            case 'A':
                var size = n[3] == 0 ? SKPathArcSize.Small : SKPathArcSize.Large;
                var direction = n[4] == 0 ? SKPathDirection.CounterClockwise : SKPathDirection.Clockwise;
                path.ArcTo(new SKPoint(n[0], n[1]), n[2], size, direction, end = new SKPoint(n[5], n[6]));
                break;
        }
    }

    private static int NumbersOf(char command) => command switch
    {
        'H' or 'V' => 1,
        'M' or 'L' => 2,
        'Q' => 4,
        'C' => 6,
        'A' => 7,
        _ => throw new FormatException($"An outline does not know the command '{command}'."),
    };
}
