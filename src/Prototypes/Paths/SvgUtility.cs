namespace Cardwise.Prototypes;

/// <summary>Turns the path text of a line figure into a graph of places.</summary>
public sealed class SvgUtility
{
    /// <summary>Ends that are nearer than this are one junction, and a stroke that stays so near its start is none.</summary>
    private const float Reach = 8;

    /// <summary>Cuts before every letter.</summary>
    public static string[] SplitPathData(string pathData)
    {
        var pieces = new List<string>();
        var start = 0;
        for (var i = 1; i < pathData.Length; i++)
        {
            if (!char.IsLetter(pathData[i])) continue;
            pieces.Add(pathData[start..i].Trim());
            start = i;
        }
        return [.. pieces, pathData[start..].Trim()];
    }

    public static Vector2 Lerp(Vector2 a, Vector2 b, float t) => a + (b - a) * t;

    public static List<Vector2> GetInterpolationPoints(Vector2 start, Vector2 end, int count) =>
        [.. Enumerable.Range(0, count).Select(i => Lerp(start, end, (float)i / (count - 1)))];

    public static List<Vector2> CalculateBezierCurve(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, int segments) =>
        [p0, .. BezierHelper.Get3OrderPoints(new(p0, 0), new(p1, 0), new(p2, 0), new(p3, 0), segments).Select(point => point.AsVector2())];

    /// <summary>One linked group for each stroke.</summary>
    /// <exception cref="FormatException">The text is malformed.</exception>
    public List<NodeGroup> ParsePathData(string pathData)
    {
        var groups = new List<NodeGroup>();
        var current = new List<Vector2>();
        var hasDrawn = false;
        foreach (var command in PathCommand.ReadAll(pathData))
        {
            if (command.IsCurve && current.Count == 0) throw new FormatException("A curve needs a point to start from.");
            var points = command.Sample(current.LastOrDefault());
            if (command.IsMove || hasDrawn) groups.Add(new(groups.Count, current = points));
            else current.AddRange(points);
            hasDrawn = !command.IsMove;
        }
        LinkGroup(groups);
        return groups;
    }

    /// <summary>Drops the groups that go nowhere and gives the others their end nodes.</summary>
    public void LinkGroup(List<NodeGroup> groups)
    {
        groups.RemoveAll(GoesNowhere);
        var met = new HashSet<int>();
        foreach (var group in groups) group.nodesOnly.AddRange(group.nodes.Where(point => met.Add(PosNode.GetHashKey(point))));
        foreach (var group in groups)
        {
            group.firstPosKey ??= CreateJunction(group.First, group, groups);
            group.endPosKey ??= Touch(group.First, group.Last) ? group.firstPosKey : CreateJunction(group.Last, group, groups);
        }
    }

    /// <summary>The whole graph by key.</summary>
    /// <param name="endKeys">Gets the keys of all ends that it does not hold yet.</param>
    public OrderedDictionary<int, PosNode> GetAllPosNode(List<NodeGroup> groups, List<int> endKeys)
    {
        endKeys.AddRange([.. groups.SelectMany(group => new[] { group.Ends.First.GetHashKey(), group.Ends.Last.GetHashKey() }).Except(endKeys)]);
        var graph = new OrderedDictionary<int, PosNode>();
        foreach (var (key, node) in groups.SelectMany(group => group.GetPosNodes(endKeys))) graph.TryAdd(key, node);
        return graph;
    }

    private static bool GoesNowhere(NodeGroup group) =>
        Vector2.Distance(group.First, group.Last) <= Reach
        && (group.nodes.Count < 3 || group.nodes.TrueForAll(point => Vector2.Distance(point, group.First) < Reach));

    private static bool Touch(Vector2 one, Vector2 other) => Vector2.Abs(one - other) is { X: < Reach, Y: < Reach };

    /// <summary>A node that also goes to the free ends of other groups that touch it. The origin stands for "no point" and is not shared.</summary>
    private static PosNode CreateJunction(Vector2 place, NodeGroup owner, List<NodeGroup> groups)
    {
        var junction = new PosNode(place);
        if (place.LengthSquared() < 9.9999994e-11f) return junction;
        foreach (var other in groups.Where(other => other != owner))
        {
            if (Touch(place, other.First)) other.firstPosKey ??= junction;
            if (Touch(place, other.Last)) other.endPosKey ??= junction;
        }
        return junction;
    }
}
