/*
 * Pairs of whole numbers that compare by value; the operators work on each component and return a
 * new pair.
 */
namespace ZendaFramework;

public readonly record struct Vector2Int(int x, int y)
{
    public static readonly Vector2Int zero;

    public static Vector2Int operator +(Vector2Int a, Vector2Int b) => new(a.x + b.x, a.y + b.y);

    public static Vector2Int operator -(Vector2Int a, Vector2Int b) => new(a.x - b.x, a.y - b.y);

    public static Vector2Int operator -(Vector2Int a) => new(-a.x, -a.y);

    public static Vector2Int operator *(Vector2Int a, int factor) => new(a.x * factor, a.y * factor);

    public static Vector2Int operator *(int factor, Vector2Int a) => a * factor;

    /// <summary>
    /// Each quotient is cut toward zero, so (-3, 3) / 2 is (-1, 1); a divisor of 0 throws.
    /// </summary>
    public static Vector2Int operator /(Vector2Int a, int divisor) => new(a.x / divisor, a.y / divisor);
}
