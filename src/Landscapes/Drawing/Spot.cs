namespace Cardwise.Landscapes;

/// <summary>A point of the picture; y grows downwards.</summary>
internal readonly record struct Spot(double X, double Y)
{
    public static implicit operator Spot((double X, double Y) point) => new(point.X, point.Y);
}
