using System.Numerics;

namespace ZendaFramework;

/// <summary>Points on curves of one or two control points. Lists of points leave out the start and end with the end.</summary>
public static class BezierHelper
{
    public static Vector3 Calculate2OrderPoint(float t, Vector3 p0, Vector3 p1, Vector3 p2)
    {
        var u = 1 - t;
        return u * u * p0 + 2 * u * t * p1 + t * t * p2;
    }

    public static Vector3 Calculate3OrderPoint(float t, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3)
    {
        var u = 1 - t;
        return u * u * u * p0 + 3 * u * u * t * p1 + 3 * u * t * t * p2 + t * t * t * p3;
    }

    public static Vector3[] Get2OrderPoints(Vector3 p0, Vector3 p1, Vector3 p2, int segmentNum) =>
        Points(segmentNum, t => Calculate2OrderPoint(t, p0, p1, p2));

    public static Vector3[] Get3OrderPoints(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int segmentNum) =>
        Points(segmentNum, t => Calculate3OrderPoint(t, p0, p1, p2, p3));

    private static Vector3[] Points(int count, Func<float, Vector3> at) =>
        [.. Enumerable.Range(1, count).Select(i => at((float)i / count))];
}
