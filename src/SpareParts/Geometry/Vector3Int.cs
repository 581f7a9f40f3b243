/*
 * Three whole numbers that, as a record struct, are copied on assignment and compared by value.
 * The operators work part by part and return a new value, while Set and the indexer's setter
 * change the variable they are called on.
 */
namespace ZendaFramework;

public record struct Vector3Int(int x, int y, int z)
{
    /// <summary>
    /// Left unassigned because the default of the struct is already (0, 0, 0).
    /// </summary>
    public static readonly Vector3Int zero;

    public Vector3Int(Vector3Int other) : this(other.x, other.y, other.z) { }

    /// <summary>An index that names no axis reads 0 and writes nothing.</summary>
    public int this[int index]
    {
        readonly get => index switch { 0 => x, 1 => y, 2 => z, _ => 0 };
        set
        {
            if (index == 0) x = value;
            else if (index == 1) y = value;
            else if (index == 2) z = value;
        }
    }

    public void Set(int newX, int newY, int newZ) => this = new(newX, newY, newZ);

    public static Vector3Int operator +(Vector3Int a, Vector3Int b) => new(a.x + b.x, a.y + b.y, a.z + b.z);

    public static Vector3Int operator -(Vector3Int a, Vector3Int b) => new(a.x - b.x, a.y - b.y, a.z - b.z);

    public static Vector3Int operator -(Vector3Int a) => new(-a.x, -a.y, -a.z);

    public static Vector3Int operator *(Vector3Int a, int factor) => new(a.x * factor, a.y * factor, a.z * factor);

    public static Vector3Int operator *(int factor, Vector3Int a) => a * factor;

    /// <summary>
    /// Each part is cut toward zero: (7, -7, 1) / 2 gives (3, -3, 0).
    /// </summary>
    public static Vector3Int operator /(Vector3Int a, int divisor) => new(a.x / divisor, a.y / divisor, a.z / divisor);
}
