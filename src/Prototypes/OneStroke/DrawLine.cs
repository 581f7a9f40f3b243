namespace Cardwise.Prototypes;

/// <summary>The part of a trace that lies on one line.</summary>
public sealed class DrawLine(Line curLine, LineNode startNode)
{
    public Line curLine { get; } = curLine;

    public LineNode startNode { get; set; } = startNode;

    public LineNode endNode { get; set; } = startNode;

    /// <summary>It runs against the order of the line's nodes.</summary>
    public bool reverse { get; set; }

    /// <summary>Where the trace came from.</summary>
    public DrawLine? inLine { get; init; }

    /// <summary>Where it went on.</summary>
    public DrawLine? outLine { get; set; }

    internal bool CoversItsLine =>
        (startNode, endNode) == (curLine.GetHeadNode(), curLine.GetLastNode()) || (endNode, startNode) == (curLine.GetHeadNode(), curLine.GetLastNode());

    public bool IsDraw(LineNode node)
    {
        HostLog.Info($"is drawed node:{node},start:{startNode},end:{endNode}");
        return node == endNode || Walk().Contains(node);
    }

    /// <summary>The nodes from the start to the end, or to the end of the line where that comes first.</summary>
    internal IEnumerable<LineNode> Walk()
    {
        var end = curLine.nodes.Find(endNode);
        for (var at = curLine.nodes.Find(startNode); at != null; at = reverse ? at.Previous : at.Next)
        {
            yield return at.Value;
            if (at == end) yield break;
        }
    }
}
