/*
 * Triples of whole numbers that compare by value, with operators that work component by component.
 */
namespace ZendaFramework;

public readonly record struct Vector3Int(int x, int y, int z)
{
    /// <summary>
    /// Has no initializer because the struct's default value is already (0, 0, 0).
    /// </summary>
    public static readonly Vector3Int zero;

    public static Vector3Int operator +(Vector3Int a, Vector3Int b) => new(a.x + b.x, a.y + b.y, a.z + b.z);

    public static Vector3Int operator -(Vector3Int a, Vector3Int b) => new(a.x - b.x, a.y - b.y, a.z - b.z);

    public static Vector3Int operator -(Vector3Int a) => new(-a.x, -a.y, -a.z);

    public static Vector3Int operator *(Vector3Int a, int factor) => new(a.x * factor, a.y * factor, a.z * factor);

    public static Vector3Int operator *(int factor, Vector3Int a) => a * factor;

    /// <summary>
    /// The remainders are dropped: (-7, 7, 1) / 2 is (-3, 3, 0); a divisor of 0 throws.
    /// </summary>
    public static Vector3Int operator /(Vector3Int a, int divisor) => new(a.x / divisor, a.y / divisor, a.z / divisor);
}
