using System.Numerics;

namespace ZendaFramework;

public static class MathHelper
{
    /// <summary>Degrees against the clock from the right, from -180 to 180.</summary>
    public static float AngleOfVector(Vector2 v) => Helper.Radian2Angle(MathF.Atan2(v.Y, v.X));

    public static float AngleFrom2Position(Vector2 from, Vector2 to) => AngleOfVector(to - from);

    /// <summary>The code of an eight-way animation for a direction.</summary>
    public static int Angle2AnimDir(float angle) => angle switch
    {
        < -135 => 3,
        < -90 => 8,
        < -45 => 7,
        <= 30 => 4,
        <= 90 => 5,
        <= 150 => 6,
        _ => 3,
    };
}
