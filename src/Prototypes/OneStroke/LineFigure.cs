namespace Cardwise.Prototypes;

/// <summary>A figure to trace: one line for each stretch of a path text from one move to the next.</summary>
public sealed class LineFigure
{
    /// <summary>Lines whose ends are no farther apart meet there.</summary>
    public const float JunctionReach = 6;

    public List<List<Vector2>> m_Positions { get; } = [];

    public List<NodeGroup> groups { get; private set; } = [];

    public List<KeyPoint> m_KeyPoints { get; } = [];

    public List<Line> lines { get; private set; } = [];

    /// <summary>What <see cref="FidNextPoint"/> has recorded.</summary>
    public List<Vector2> pathPoints { get; } = [];

    /// <summary>The group that <see cref="FidNextPoint"/> wants to go on from; without one any point may follow.</summary>
    public NodeGroup? currentGroup { get; set; }

    public static Vector2 GetGroupCloserHeadPoint(NodeGroup group, Vector2 point) =>
        Vector2.Distance(group.nodes[0], point) < Vector2.Distance(group.nodes[^1], point) ? group.nodes[0] : group.nodes[^1];

    /// <exception cref="FormatException">The text is malformed; the figure stays as it was.</exception>
    public void ParsePathData(string pathData)
    {
        var read = new List<NodeGroup>();
        foreach (var command in PathCommand.ReadAll(pathData))
        {
            if (command.IsMove) read.Add(new(read.Count));
            else if (read.Count == 0) throw new FormatException("A figure begins with a move.");
            var points = read[^1].nodes;
            points.AddRange(command.Sample(points.LastOrDefault()));
        }
        groups = read;
        m_Positions.Clear();
        m_Positions.AddRange(groups.Select(group => group.nodes));
        LinkGroup();
    }

    public void LinkGroup()
    {
        foreach (var group in groups) group.connectGroups = groups.FindAll(other => other != group && other.Meets(group));
    }

    public void InitPath() => lines = [.. groups.Select((group, index) => new Line(index + 1, group.nodes))];

    /// <summary>A line with the id 0 and no nodes when there is none.</summary>
    public Line GetLineById(int lineId) => lines.Find(line => line.lineId == lineId);

    /// <summary>Of equally near nodes the first; one with the line id 0 when the point is far from all.</summary>
    public LineNode FindCloseNode(Vector2 point) => Nearest(lines.SelectMany(line => line.nodes), node => node.pos, point, 99999, default);

    public Vector2 FindClosestPoint(Vector2 point)
    {
        var nearest = Nearest(m_Positions.SelectMany(points => points), place => place, point, 10000, new(0, -10000));
        HostLog.Info("min point:" + LineNode.Print(nearest));
        return nearest;
    }

    /// <summary>Records a point, or forgets it when it comes again.</summary>
    public void FidNextPoint(Vector2 point)
    {
        if (pathPoints.Remove(point))
        {
            HostLog.Error("remove repeat point");
            return;
        }
        pathPoints.Add(point);
        if (currentGroup?.IsLink(groups.Find(group => group.nodes.Contains(point))) == false) HostLog.Error("不连续");
    }

    private static T Nearest<T>(IEnumerable<T> all, Func<T, Vector2> placeOf, Vector2 point, float within, T otherwise)
    {
        var nearest = otherwise;
        foreach (var one in all)
        {
            var distance = Vector2.Distance(placeOf(one), point);
            if (distance < within) (nearest, within) = (one, distance);
        }
        return nearest;
    }

    /// <summary>The points of one line, and the lines that it meets.</summary>
    public sealed class NodeGroup(int id)
    {
        public int id { get; } = id;

        public List<Vector2> nodes { get; } = [];

        public List<Vector2> nodes2D => [.. nodes];

        public List<NodeGroup> connectGroups { get; internal set; } = [];

        private Vector2[] Ends => [nodes[0], nodes[^1]];

        public bool IsLink(NodeGroup? group) => group != null && connectGroups.Contains(group);

        internal bool Meets(NodeGroup other) => Ends.Any(end => other.Ends.Any(otherEnd => Vector2.Distance(end, otherEnd) <= JunctionReach));
    }

    /// <summary>A junction.</summary>
    public sealed record KeyPoint(Vector2 pos)
    {
        public List<NodeGroup> linkGroups { get; } = [];
    }
}
