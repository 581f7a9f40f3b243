using System.Numerics;

namespace ZendaFramework;

/// <remarks>Points have their height in y; angles are in degrees.</remarks>
public static partial class Helper
{
    public static float Distance(Vector3 pos1, Vector3 pos2) => Vector3.Distance(pos1, pos2);

    /// <summary>The distance on the ground.</summary>
    public static float Distance2D(Vector3 pos1, Vector3 pos2) => Vector3.Distance(IgnoreHeight(pos1), IgnoreHeight(pos2));

    public static bool IsDistanceLonger(Vector3 pos1, Vector3 pos2, float distance) =>
        Vector3.DistanceSquared(pos1, pos2) > distance * distance;

    public static Vector3 IgnoreHeight(Vector3 point) => point with { Y = 0 };

    /// <summary>The same direction from -180 to below 180.</summary>
    public static float AngleFit(float angle)
    {
        var rest = angle % 360;
        return rest < -180 ? rest + 360 : rest >= 180 ? rest - 360 : rest;
    }

    /// <summary>The same direction from 0 to below 360.</summary>
    public static float AngleFit2(float angle)
    {
        var rest = angle % 360;
        return rest < 0 ? rest + 360 : rest;
    }

    public static Vector3 EulerFit(Vector3 euler) => new(AngleFit(euler.X), AngleFit(euler.Y), AngleFit(euler.Z));

    /// <summary>The destination moved by whole turns, so that a rotation to it takes the short way.</summary>
    public static Vector3 GetSmoothEulerDest(Vector3 begin, Vector3 dest) => begin + EulerFit(dest - begin);

    public static float Angle2Radian(float angle) => angle * MathF.PI / 180;

    public static float Radian2Angle(float radian) => radian * 180 / MathF.PI;
}
