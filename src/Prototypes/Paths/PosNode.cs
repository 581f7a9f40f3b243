namespace Cardwise.Prototypes;

/// <summary>A place of a figure with the keys of its neighbours.</summary>
public sealed class PosNode(Vector2 pos)
{
    public Vector2 pos { get; } = pos;

    public List<int> connectNodesKey { get; } = [];

    /// <summary>Points with the same key count as the same point.</summary>
    public static int GetHashKey(Vector2 point) => unchecked((17 * 23 + point.X.GetHashCode()) * 23 + point.Y.GetHashCode());

    public int GetHashKey() => GetHashKey(pos);

    internal void LinkWith(PosNode other)
    {
        connectNodesKey.Add(other.GetHashKey());
        other.connectNodesKey.Add(GetHashKey());
    }
}
