namespace Cardwise.Prototypes;

/// <summary>One point of one line of a figure.</summary>
public readonly record struct LineNode(Vector2 pos, int lineId)
{
    /// <summary>A point as the log shows it.</summary>
    internal static string Print(Vector2 point) => FormattableString.Invariant($"({point.X:F2}, {point.Y:F2}, 0.00)");

    internal float DistanceTo(LineNode other) => Vector2.Distance(pos, other.pos);

    public override string ToString() => Print(pos);
}
