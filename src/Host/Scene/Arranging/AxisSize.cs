namespace Cardwise.Host;

/// <summary>How much room something wants along one axis. What is flexible shares the room that is left over.</summary>
internal readonly record struct AxisSize(float Least, float Preferred, float Flexible)
{
    public static AxisSize Fixed(float size) => new(size, size, 0);
}
