using System.Globalization;

namespace Cardwise.Prototypes;

/// <summary>One step of a path text such as "M8,20H150". The text's y points down, that of the points up.</summary>
internal sealed class PathCommand(char letter, string[] numbers)
{
    private const int LinePoints = 30, UprightPoints = 20, CurveSegments = 20;

    public bool IsMove => letter == 'M';

    public bool IsCurve => letter == 'C';

    /// <summary>The absolute moves, lines and curves of a text. Any other letter only ends the command before it.</summary>
    public static IEnumerable<PathCommand> ReadAll(string pathData) =>
        from piece in SvgUtility.SplitPathData(pathData)
        where piece is ['M' or 'L' or 'H' or 'V' or 'C', ..]
        select new PathCommand(piece[0], piece[1..].Trim().Split([' ', ','], StringSplitOptions.RemoveEmptyEntries));

    /// <summary>The one point of a move, or the points of a stroke with both its ends.</summary>
    public List<Vector2> Sample(Vector2 current) => letter switch
    {
        'M' => [Point(0)],
        'L' => SvgUtility.GetInterpolationPoints(current, Point(0), LinePoints),
        'H' => SvgUtility.GetInterpolationPoints(current, current with { X = Number(0) }, UprightPoints),
        'V' => SvgUtility.GetInterpolationPoints(current, current with { Y = -Number(0) }, UprightPoints),
        _ => SvgUtility.CalculateBezierCurve(current, Point(0), Point(2), Point(4), CurveSegments),
    };

    private Vector2 Point(int index) => new(Number(index), -Number(index + 1));

    private float Number(int index) => index < numbers.Length
        ? float.Parse(numbers[index], NumberStyles.Float, CultureInfo.InvariantCulture)
        : throw new FormatException($"The path command {letter} has too few numbers.");
}
