namespace Cardwise.Landscapes;

/// <summary>Plain capital letters in strokes, for signs; each stands in a box as high as 1 and as wide as .6.</summary>
internal static class Lettering
{
    /// <param name="pen">Draws the letters.</param>
    /// <param name="text">Capitals; an unknown one stays free.</param>
    /// <param name="middle">The middle of the text.</param>
    /// <param name="bottom">The line it stands on.</param>
    /// <param name="size">The height of a letter.</param>
    /// <param name="tone">Its colour.</param>
    /// <param name="weight">The width of a stroke as a part of the height.</param>
    public static void Write(Pen pen, string text, double middle, double bottom, double size, Tone tone, double weight = .16)
    {
        var step = size * .82;
        var x = middle - step * text.Length / 2 + step * .13;
        foreach (var letter in text)
        {
            foreach (var line in Strokes(letter))
                pen.Stroke(
                    Outline.Along(line.Select(point => new Spot(x + point.X * size, bottom + point.Y * size))), tone,
                    size * weight);
            x += step;
        }
    }

    private static Spot[][] Strokes(char letter) => letter switch
    {
        'A' => [[(0, 0), (.3, 1), (.6, 0)], [(.12, .36), (.48, .36)]],
        'C' => [[(.56, .84), (.3, 1), (.06, .8), (0, .5), (.06, .2), (.3, 0), (.56, .16)]],
        'E' => [[(.54, 1), (0, 1), (0, 0), (.54, 0)], [(0, .52), (.44, .52)]],
        'G' => [[(.56, .84), (.3, 1), (.06, .8), (0, .5), (.06, .2), (.3, 0), (.56, .14), (.56, .46), (.32, .46)]],
        'L' => [[(0, 1), (0, 0), (.52, 0)]],
        'M' => [[(0, 0), (.04, 1), (.3, .4), (.56, 1), (.6, 0)]],
        'O' => [[(.3, 1), (.06, .8), (0, .5), (.06, .2), (.3, 0), (.54, .2), (.6, .5), (.54, .8), (.3, 1)]],
        'S' => [[(.54, .86), (.3, 1), (.04, .82), (.1, .58), (.5, .42), (.56, .18), (.3, 0), (.02, .14)]],
        'V' => [[(0, 1), (.3, 0), (.6, 1)]],
        'W' => [[(0, 1), (.14, 0), (.3, .66), (.46, 0), (.6, 1)]],
        _ => [],
    };
}
