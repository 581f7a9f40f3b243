namespace Cardwise.Prototypes;

/// <summary>A line of a figure, which can be entered and left at its ends only.</summary>
public readonly record struct Line(int lineId, LinkedList<LineNode> nodes)
{
    public Line(int lineId, List<Vector2> points) : this(lineId, new LinkedList<LineNode>(points.Select(point => new LineNode(point, lineId))))
    {
    }

    public LineNode GetHeadNode() => nodes.First!.Value;

    public LineNode GetLastNode() => nodes.Last!.Value;

    /// <summary>The nearer end.</summary>
    /// <param name="reverse">It is the last node, so the line is walked backwards from there.</param>
    public LineNode GetCloseHeadNode(LineNode node, out bool reverse)
    {
        reverse = node.DistanceTo(GetHeadNode()) >= node.DistanceTo(GetLastNode());
        return reverse ? GetLastNode() : GetHeadNode();
    }
}
