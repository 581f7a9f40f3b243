namespace Cardwise.Prototypes;

/// <summary>The points of one stroke of a path. Strokes whose ends touch share the node there.</summary>
public sealed class NodeGroup(int id, List<Vector2> nodes)
{
    public int id { get; } = id;

    /// <summary>In the path's order, repeats included.</summary>
    public List<Vector2> nodes { get; } = nodes;

    /// <summary>Those that the path had not met before; after <see cref="GetPosNodes"/> without any stroke's ends.</summary>
    public List<Vector2> nodesOnly { get; } = [];

    /// <summary>The keys of the inner points.</summary>
    public List<int> posKey { get; } = [];

    public PosNode? firstPosKey { get; internal set; }

    public PosNode? endPosKey { get; internal set; }

    internal Vector2 First => nodes.FirstOrDefault();

    internal Vector2 Last => nodes.LastOrDefault();

    internal (PosNode First, PosNode Last) Ends =>
        (firstPosKey, endPosKey) is ({ } first, { } last) ? (first, last) : throw new InvalidOperationException($"Group {id} is not linked.");

    /// <summary>Chains the inner points and hangs them between the ends, which come last in the result.</summary>
    /// <param name="endKeys">The keys of the ends of all groups.</param>
    public OrderedDictionary<int, PosNode> GetPosNodes(List<int> endKeys)
    {
        var (first, last) = Ends;
        var (firstKey, endKey) = (first.GetHashKey(), last.GetHashKey());
        nodesOnly.RemoveAll(point => PosNode.GetHashKey(point) is var key && (key == firstKey || key == endKey || endKeys.Contains(key)));
        posKey.Clear();
        posKey.AddRange(nodesOnly.Select(PosNode.GetHashKey));

        var inner = nodesOnly.ConvertAll(point => new PosNode(point));
        for (var i = inner.Count - 1; i > 0; i--) inner[i].LinkWith(inner[i - 1]);
        if (inner.Count > 0)
        {
            first.LinkWith(inner[0]);
            last.LinkWith(inner[^1]);
        }
        else if (firstKey != endKey) first.LinkWith(last);

        var map = new OrderedDictionary<int, PosNode>();
        foreach (var node in inner.Append(first)) map.Add(node.GetHashKey(), node);
        if (!map.TryAdd(endKey, last)) Log.logRed("首尾相同");
        return map;
    }
}
