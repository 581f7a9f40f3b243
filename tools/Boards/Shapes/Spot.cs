namespace Cardwise.Boards;

/// <summary>The place of one card: layer 1 is the lowest, the centre is in board units with y upwards.</summary>
internal readonly record struct Spot(int Layer, int X, int Y)
{
    public const int Width = 126;
    public const int Height = 170;

    /// <summary>Whether two cards at these places lie on each other, whatever their layers.</summary>
    public bool Meets(Spot other) => Math.Abs(X - other.X) < 121 && Math.Abs(Y - other.Y) < 165;

    public bool Covers(Spot other) => Layer > other.Layer && Meets(other);
}
