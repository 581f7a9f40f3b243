/*
 * A pair of whole numbers that, as a record struct, is copied on assignment and compared by value.
 * The operators return a new pair, while Set and the indexer's setter change the variable they are
 * called on.
 */
namespace ZendaFramework;

public record struct Vector2Int(int x, int y)
{
    public static readonly Vector2Int zero;

    public Vector2Int(Vector2Int other) : this(other.x, other.y) { }

    /// <summary>An index that names no axis reads 0 and writes nothing.</summary>
    public int this[int index]
    {
        readonly get => index switch { 0 => x, 1 => y, _ => 0 };
        set
        {
            if (index == 0) x = value;
            else if (index == 1) y = value;
        }
    }

    public void Set(int newX, int newY) => this = new(newX, newY);

    public static Vector2Int operator +(Vector2Int a, Vector2Int b) => new(a.x + b.x, a.y + b.y);

    public static Vector2Int operator -(Vector2Int a, Vector2Int b) => new(a.x - b.x, a.y - b.y);

    public static Vector2Int operator -(Vector2Int a) => new(-a.x, -a.y);

    public static Vector2Int operator *(Vector2Int a, int factor) => new(a.x * factor, a.y * factor);

    public static Vector2Int operator *(int factor, Vector2Int a) => a * factor;

    /// <summary>
    /// Each part is cut toward zero, so (-3, 5) / 2 gives (-1, 2); a divisor of 0 throws.
    /// </summary>
    public static Vector2Int operator /(Vector2Int a, int divisor) => new(a.x / divisor, a.y / divisor);
}
