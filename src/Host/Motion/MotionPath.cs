using System.Numerics;

namespace Cardwise.Host;

public enum PathKind
{
    /// <summary>A smooth curve through all points.</summary>
    CatmullRom,

    /// <summary>Points in groups of three: where a leg ends, then the control points that leave its start and reach its end.</summary>
    CubicBezier,
}

/// <summary>
/// A curve that is walked at an even speed. Each leg is cut into ten straight pieces, so the way is the same on every machine.
/// </summary>
public sealed class MotionPath
{
    private const int PiecesPerLeg = 10;

    private readonly List<Vector2> corners = [];
    private readonly List<float> distances = [];

    public MotionPath(Vector2 start, IReadOnlyList<Vector2> points, PathKind kind = PathKind.CatmullRom)
    {
        AddCorner(start);
        if (kind == PathKind.CatmullRom) AddSmooth(start, points);
        else AddBezier(start, points);
    }

    public float Length => distances[^1];

    /// <summary>The place after a share of the whole way; outside 0 to 1 the way goes on straight.</summary>
    public Vector2 At(float share)
    {
        if (corners.Count == 1) return corners[0];
        var distance = share * Length;
        var piece = distances.BinarySearch(distance);
        if (piece < 0) piece = ~piece;
        piece = Math.Clamp(piece, 1, corners.Count - 1);
        var from = distances[piece - 1];
        return Vector2.Lerp(corners[piece - 1], corners[piece], (distance - from) / (distances[piece] - from));
    }

    private void AddSmooth(Vector2 start, IReadOnlyList<Vector2> points)
    {
        Vector2[] way = [start, .. points];
        for (var leg = 0; leg < way.Length - 1; leg++)
        {
            var (a, b) = (way[leg], way[leg + 1]);
            // Beyond the ends the way is thought to go on as it came.
            var before = leg > 0 ? way[leg - 1] : a * 2 - b;
            var after = leg + 2 < way.Length ? way[leg + 2] : b * 2 - a;
            AddLeg(time => 0.5f * (2 * a + (b - before) * time + (2 * before - 5 * a + 4 * b - after) * time * time
                + (3 * a - before - 3 * b + after) * time * time * time));
        }
    }

    private void AddBezier(Vector2 start, IReadOnlyList<Vector2> points)
    {
        if (points.Count % 3 != 0) throw new ArgumentException("A Bezier path needs three points for every leg.", nameof(points));
        for (var i = 0; i < points.Count; i += 3)
        {
            var (from, to, leaving, reaching) = (i == 0 ? start : points[i - 3], points[i], points[i + 1], points[i + 2]);
            AddLeg(time => (1 - time) * (1 - time) * (1 - time) * from + 3 * (1 - time) * (1 - time) * time * leaving
                + 3 * (1 - time) * time * time * reaching + time * time * time * to);
        }
    }

    private void AddLeg(Func<float, Vector2> curve)
    {
        for (var piece = 1; piece <= PiecesPerLeg; piece++) AddCorner(curve((float)piece / PiecesPerLeg));
    }

    private void AddCorner(Vector2 corner)
    {
        var step = corners.Count == 0 ? 0 : Vector2.Distance(corners[^1], corner);
        if (corners.Count > 0 && step == 0) return;
        distances.Add(corners.Count == 0 ? 0 : distances[^1] + step);
        corners.Add(corner);
    }
}
