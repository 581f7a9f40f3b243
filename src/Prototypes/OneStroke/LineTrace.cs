/*
 * Turns a stream of pointer positions into a chain of segments and the points to draw.
 * SetStartDrawProgress opens the chain at the node near the first touch; UpdateDrawPath then
 * stretches the current segment or opens another where two lines meet, and rebuilds m_DrawPath if
 * that succeeds. Either verdict flag blocks further updates until Reset, which OnHandUp calls for
 * an unfinished trace. A node with lineId 0 counts as no node near the pointer.
 */
namespace Cardwise.Prototypes;

/// <summary>
/// The rules of tracing a figure in one stroke. The trace changes lines only where they meet. Coming back onto what it has
/// covered ends it: well when all lines are covered, badly otherwise.
/// </summary>
public sealed class LineTrace(LineFigure figure)
{
    public LineProgress m_LineProgress { get; private set; } = new();

    public List<Vector2> m_DrawPath { get; } = [];

    public bool oneLineDrawFinish { get; private set; }

    public bool drawFail { get; private set; }

    /// <summary>Whether the node lies before the segment's start on its line.</summary>
    public static bool IsReverse(LineNode node, DrawLine segment)
    {
        // The nodes are taken up to the start and without it: on a line a, b, c, d with start c,
        // node b gives true, c and d give false.
        var reverse = segment.curLine.nodes.TakeWhile(other => other != segment.startNode).Contains(node);
        HostLog.Info($"is reverse:move node={node},start node={segment.startNode},reverse={reverse}");
        return reverse;
    }

    public void Reset()
    {
        oneLineDrawFinish = drawFail = false;
        m_DrawPath.Clear();
    }

    public void SetStartDrawProgress(Vector2 point)
    {
        // Replaced before the search, so a touch that misses still drops the former segments.
        m_LineProgress = new();
        var node = figure.FindCloseNode(point);
        if (node.lineId == 0) return;
        Enter(new(figure.GetLineById(node.lineId), node));
        HostLog.Info($"start draw {node.lineId},start pos:{LineNode.Print(point)}");
    }

    public void UpdateDrawPath(Vector2 point)
    {
        if (oneLineDrawFinish || drawFail || m_LineProgress.curDrawLine is not { } current) return;
        var node = figure.FindCloseNode(point);
        if (node.lineId == 0) return;
        if (node.lineId == current.curLine.lineId ? FollowLine(current, node) : ChangeLine(current, node)) RebuildPath();
    }

    /// <summary>Only a finished trace stays.</summary>
    public void OnHandUp()
    {
        if (!oneLineDrawFinish) Reset();
    }

    /// <summary>A line that was entered twice counts from where it was entered last, and its segment keeps that start.</summary>
    public bool IsAllLineDrawFinish()
    {
        var segments = m_LineProgress.drawLine;
        var done = 0;
        foreach (var segment in segments)
        {
            if (segments.FindLast(other => other != segment && other.curLine.lineId == segment.curLine.lineId) is { } twin)
                segment.startNode = twin.startNode;
            if (segment.CoversItsLine) done++;
        }
        return done == figure.lines.Count;
    }

    private bool FollowLine(DrawLine current, LineNode node)
    {
        HostLog.Info($"node:{node},");
        if (m_LineProgress.GetHasDrawLine(node.lineId) is { } earlier && earlier.IsDraw(node))
        {
            ComeBack(earlier, node);
            return false;
        }
        (current.reverse, current.endNode) = (IsReverse(node, current), node);
        HostLog.Info($"draw line: {node.lineId}, start pos:{current.startNode},end pos:{node},reverse:{current.reverse}");
        return true;
    }

    /// <summary>
    /// Runs for a node that is already covered, so a finish is noticed when the pointer reports
    /// such a node, not when the last one is first reached. The ends of the covered segment are no
    /// failure, since a resting pointer can report the same end again.
    /// </summary>
    private void ComeBack(DrawLine earlier, LineNode node)
    {
        if (m_LineProgress.drawLineCount == figure.lines.Count && IsAllLineDrawFinish())
        {
            HostLog.Error("draw one line finish");
            oneLineDrawFinish = true;
        }
        else if (node != earlier.startNode && node != earlier.endNode)
        {
            HostLog.Error("can not draw one line");
            drawFail = true;
        }
    }

    private bool ChangeLine(DrawLine current, LineNode node)
    {
        var line = figure.GetLineById(node.lineId);
        if (m_LineProgress.IsDrawLine(line)) HostLog.Info("back to has draw line:" + line.lineId);
        var entry = line.GetCloseHeadNode(node, out var reverse);
        if (current.inLine is { } last)
        {
            HostLog.Info($"next line:{line.lineId},last line:{last.curLine.lineId}");
            if (last.curLine.lineId == line.lineId && last.IsDraw(node)) return Refuse("can not back");
        }
        // The nearest ends of both lines have to lie within JunctionReach of each other, or the
        // pointer has changed lines where they do not meet.
        if (entry.DistanceTo(current.curLine.GetCloseHeadNode(node, out _)) > LineFigure.JunctionReach) return Refuse("not same direction line");

        // It only strayed into this line and leaves it where it came in.
        var hasStrayed = entry.DistanceTo(current.startNode) < entry.DistanceTo(current.endNode);
        // With the entry 2 away from the current start and 28 from the current end, 2 < 28 removes
        // the segment; at equal distances it stays.
        if (hasStrayed)
        {
            HostLog.Error("rm line:" + current.curLine.lineId);
            m_LineProgress.RemoveDrawLine(current);
        }
        // Snaps the end to the junction, as the pointer may have skipped nodes before it. This has
        // to follow the comparison above, which reads the old end.
        current.endNode = current.curLine.GetCloseHeadNode(entry, out _);
        // A removed segment is left out of the chain: straying from A into B and on to C gives C
        // the inLine A, so the next check against going back looks at A.
        Enter(current.outLine = new(line, entry) { reverse = reverse, inLine = hasStrayed ? current.inLine : current });
        HostLog.Info($"change line:{line.lineId}");
        return true;
    }

    private static bool Refuse(string reason)
    {
        HostLog.Error(reason);
        return false;
    }

    private void Enter(DrawLine segment)
    {
        m_LineProgress.AddDrawLine(segment);
        m_LineProgress.curDrawLine = segment;
    }

    /// <summary>
    /// Built anew from the whole chain, because a step can remove a segment or move its end as well
    /// as add points. The list object stays the same.
    /// </summary>
    private void RebuildPath()
    {
        m_DrawPath.Clear();
        foreach (var segment in m_LineProgress.drawLine)
        {
            HostLog.Info($"start node:{segment.startNode},end node:{segment.endNode}");
            foreach (var (index, node) in segment.Walk().Index())
            {
                if (segment.reverse && index > 0) HostLog.Info($"add pos:{node}");
                m_DrawPath.Add(node.pos);
            }
        }
    }
}
