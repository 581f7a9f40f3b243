namespace ZendaFramework;

/// <summary>An upright rectangle around its centre.</summary>
public sealed class Rect2D(float x, float y, float width, float height)
{
    public float x { get; set; } = x;

    public float y { get; set; } = y;

    public float width { get; set; } = width;

    public float height { get; set; } = height;

    public float xMin => x - width / 2;

    public float xMax => x + width / 2;

    public float yMin => y - height / 2;

    public float yMax => y + height / 2;

    /// <summary>Whether the point lies inside or on an edge.</summary>
    public bool IsInRect(float x, float y) => xMin <= x && x <= xMax && yMin <= y && y <= yMax;
}
